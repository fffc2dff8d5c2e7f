import { MESSAGE_LOG_TYPE, PRIVATE_LETTERS } from "./constants/messages";
import { navigate } from "./navigation/NavigationServices";

/** Opens the messages of one category of `MESSAGE_LOG_TYPE`; any other number opens nothing. */
export function openMessageCategory(type: number): void {
  const category = MESSAGE_LOG_TYPE[type];
  if (type === PRIVATE_LETTERS) navigate("PrivateLetter");
  else if (category) navigate("MessageList", { title: category.title, type });
}
