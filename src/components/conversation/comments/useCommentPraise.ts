import { saveCommentPraise } from "@/common/api/comments";
import { emit, useAppEvent } from "@/common/events";
import { write } from "@/common/request";
import { counted } from "@/common/utils/numbers";
import type { CommentRecord, CommentTarget } from "@/records";

/** The comments whose like is on its way, from whichever screen. */
const underWay = new Set<string>();

/**
 * Gives the function that likes a comment or takes the like back, and reports each change, also those made on another
 * screen: a farm's comment is toggled, so a row that missed one would do the opposite of what it shows.
 */
export function useCommentPraise(
  type: CommentTarget["type"],
  onChange: (id: string, patch: Partial<CommentRecord>) => void,
) {
  useAppEvent("commentPraised", (change) => change.type === type && onChange(change.id, change.patch));

  return async ({ id, has_praise, praise_count }: CommentRecord) => {
    const key = `${type} ${id}`;
    if (underWay.has(key) || (has_praise !== 0 && has_praise !== 1)) return;
    const praises = has_praise === 0;
    underWay.add(key);
    const saved = await write(saveCommentPraise(type, id, praises), { cover: false });
    underWay.delete(key);
    const patch = { has_praise: Number(praises), praise_count: counted(praise_count, praises) };
    if (saved) emit("commentPraised", { type, id, patch });
  };
}
