/** The emoji on offer, in their order. A screen reader speaks each character by itself, in the user's language. */
export const emojiList = [
  ..."😀😬😁😂😃😄😅😆😇😉😊🙂🙃😋😌😍😘😗😜😏",
  ..."😳💀😝😛😎😶😐😒🙄🤔🤥😞😟😠😡😔😕🙁😣😭",
  ..."💤💩👏👋🤙👍👎👊✊🤝👌✋💪🙏👻👄👆👇👈👉",
];
