import { request, usePagedList, useParams } from "@/common";
import { Page, PagedList } from "@/components";
import type { MessageLogRecord } from "@/records";
import { MessageItem } from "./MessageItem";

const fetchMessages = (log_type: number, page_no: number) =>
  request("getUserMessageByType", { query: { page_no, page_size: 50, log_type } });

const renderMessage = (info: MessageLogRecord) => <MessageItem info={info} />;

export function MessageList() {
  const { title, type } = useParams("MessageList");
  const messages = usePagedList((page_no) => fetchMessages(type, page_no), {
    keyOf: ({ id }) => id,
    query: type,
    // Who asks for messages has read them.
    live: false,
  });
  return (
    <Page title={title}>
      <PagedList
        list={messages}
        pull={false}
        empty="暂无日志"
        endText="-- 没有更多的数据了 --"
        renderItem={renderMessage}
      />
    </Page>
  );
}
