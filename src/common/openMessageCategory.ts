import { MESSAGE_LOG_TYPE, PRIVATE_LETTERS } from "./constants/messages";
import { present } from "./navigation/NavigationServices";

/** Opens the messages of one category of `MESSAGE_LOG_TYPE`; any other number opens nothing. */
export function openMessageCategory(type: number): void {
  const category = MESSAGE_LOG_TYPE[type];
  if (type === PRIVATE_LETTERS) present("PrivateLetter");
  else if (category) present("MessageList", { title: category.title, type });
}
