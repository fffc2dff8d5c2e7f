import type { BoardChartRecord } from "@/records";

/** What every card of a board is given. */
export interface CardProps {
  farmID: string;
  /** Empty but for the two device cards. */
  chartConfig: BoardChartRecord["config"];
  /** Changes with every pull on the board, and so asks for fresh data. */
  refreshSN: number;
  /** Whether the card is in view, which puts its requests first. */
  visible: boolean;
}
