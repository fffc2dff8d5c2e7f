import { Picture } from "../base/Picture";

/** The arrow at the end of a row that opens something. */
export function RowArrow() {
  return <Picture name="ArrowRightSmall" size={[8, 14]} tint="textTip" />;
}
