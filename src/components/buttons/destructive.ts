const DESTRUCTIVE = /删除|移除|清空|清除|解绑|解除|撤回|作废|注销|退出/;
/** A name, a state or somebody's own text: it says nothing of what the action does. */
const QUOTED = /「[^」]*」/g;

/**
 * Whether an action or a question takes something away. Buttons, confirmations and action sheets turn red by their
 * words, so that no screen can forget it.
 */
export const isDestructive = (...words: (string | null | undefined)[]) =>
  DESTRUCTIVE.test(words.join(" ").replace(QUOTED, ""));
