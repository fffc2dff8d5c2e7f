import { PagedList, type PagedListProps } from "./PagedList";

/** Devices as cards to choose from. It is not pulled to load again, and has no text at its end. */
export function DeviceCardList<Row>(list: Omit<PagedListProps<Row>, "cards" | "pull" | "endText">) {
  return <PagedList cards pull={false} empty="没有找到相关设备" endText={null} {...list} />;
}
