// The door of comments, chats and texts over videos.
export { Barrage, type BarrageHandle } from "./barrage/Barrage";
export { BarButton, SendButton } from "./chat/barParts";
export { ChatInputer, type ChatInputerHandle } from "./chat/ChatInputer";
export { ChatInputer2, type ChatInputer2Handle } from "./chat/ChatInputer2";
export { ChatList } from "./chat/ChatList";
export { type HasArrived, timeOfSending } from "./chat/useComposer";
export { CommentItem } from "./comments/CommentItem";
export { CommentRow } from "./comments/CommentRow";
export { type CommentSection, CommentSectionList } from "./comments/CommentSectionList";
export { FirstComments } from "./comments/FirstComments";
export { useCommentPraise } from "./comments/useCommentPraise";
