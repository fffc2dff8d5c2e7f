// Devices and farms are commented on alike, behind endpoints of their own.
import { writtenText } from "../input";
import { tell } from "../news";
import { page, refuse } from "../reply";
import type { Call } from "../route";
import type { Comment } from "../world/comments";
import { setMember } from "../world/lists";
import { join, type Subject } from "./subjects";

const commentsWhere = ({ world }: Call, test: (comment: Comment) => boolean) =>
  [...world.comments.values()].filter(test);

const repliesTo = (call: Call, { id }: Comment) => commentsWhere(call, ({ host_id }) => host_id === id);

function commentRow({ world, user }: Call, { id, parent_id, user_id, message, create_at, liked_by }: Comment) {
  const { nick_name, head_picture } = world.user(user_id);
  return {
    id,
    parent_id,
    user_id,
    nick_name,
    head_picture,
    message,
    create_at,
    praise_count: liked_by.length,
    has_praise: Number(liked_by.includes(user.user_id)),
    owner: Number(user_id === user.user_id),
  };
}

const withReplies = (call: Call, host: Comment) => ({
  ...commentRow(call, host),
  back: repliesTo(call, host).map((reply) => commentRow(call, reply)),
});

/** A comment is news to the owner of what it is about, a reply to the one it answers. */
function announce({ demo, user }: Call, subject: Subject, { message, host_id }: Comment, parent?: Comment) {
  const { kind, noun, owner_id, about } = subject;
  if (!parent)
    return tell(demo, [owner_id], {
      kind: `${kind}Comment`,
      from: user,
      message: `评论了您的${noun}：${message}`,
      about,
    });
  const thread = { ...about, [kind === "farm" ? "parent_review_id" : "message_id"]: host_id };
  return tell(demo, [parent.user_id], {
    kind: `${kind}Reply`,
    from: user,
    message: `回复了您：${message}`,
    about: thread,
  });
}

/** `demandReadable` refuses a user who may not see the device or the farm with that id. */
export function commentsOn(demandReadable: (call: Call, subjectId: string) => Subject) {
  function find(call: Call, id: string | null | undefined) {
    const comment = call.world.comments.get(id ?? "") ?? refuse(404, "评论不存在");
    demandReadable(call, comment.subject_id);
    return comment;
  }

  return {
    find,

    /** Newest first; of two from the same second, the later one. */
    page(call: Call, subjectId: string) {
      demandReadable(call, subjectId);
      const hosts = commentsWhere(call, ({ subject_id, host_id }) => subject_id === subjectId && host_id === null);
      const { data_list, ...paging } = page(
        hosts.reverse().sort((a, b) => b.create_at - a.create_at),
        call.query,
      );
      return { data_list: data_list.map((host) => withReplies(call, host)), ...paging };
    },

    /** The whole thread that a comment or a reply stands in. */
    thread: (call: Call<"id">) => withReplies(call, find(call, find(call, call.params.id).host_id ?? call.params.id)),

    add(call: Call, subject_id: string | undefined = "", message: unknown, parentId: string | undefined) {
      const { world, user, now } = call;
      const subject = demandReadable(call, subject_id);
      const parent = parentId ? find(call, parentId) : undefined;
      if (parent && parent.subject_id !== subject_id) refuse(404, "评论不存在");
      const place = {
        subject_id,
        host_id: parent ? (parent.host_id ?? parent.id) : null,
        parent_id: parent?.id ?? null,
      };
      const written = { user_id: user.user_id, message: writtenText(message), create_at: now };
      const comment = { id: world.newId("N"), ...place, ...written, liked_by: [] };
      world.comments.set(comment.id, comment);
      announce(call, subject, comment, parent);
    },

    setLike(call: Call, { subject_id, user_id, message, liked_by }: Comment, likes: boolean) {
      if (!likes) return setMember(liked_by, call.user.user_id, false);
      const { kind, about } = demandReadable(call, subject_id);
      join(call, liked_by, user_id, { kind: `${kind}CommentLike`, message: `赞了您的评论：${message}`, about });
    },

    remove(call: Call<"id">) {
      const comment = find(call, call.params.id);
      if (comment.user_id !== call.user.user_id) refuse(403, "只能删除自己的评论");
      for (const { id } of [comment, ...repliesTo(call, comment)]) call.world.comments.delete(id);
    },
  };
}
