import { expect, test, vi } from "vitest";
import { PageLoader } from "./PageLoader";

const SIZE = 3;

/** A service with the rows 1 to `count` that answers from the rows it has at the moment it is asked. */
async function opened(count: number) {
  const service = { ids: Array.from({ length: count }, (_, at) => at + 1), asked: [] as number[], down: false };
  const report = vi.fn();
  const list = new PageLoader(
    async (page_no) => {
      service.asked.push(page_no);
      if (service.down) return { code: -1, msg: "请求超时" };
      const data_list = service.ids.slice(page_no * SIZE, (page_no + 1) * SIZE).map((id) => ({ id }));
      return { code: 200, data: { data_list, total_page: Math.ceil(service.ids.length / SIZE) } };
    },
    (row) => row.id,
    report,
  );
  await list.reload();
  const shown = () => list.state.get().rows.map((row) => row.id);
  const readToEnd = async () => {
    for (let turn = 0; turn < count; turn++) await list.loadMore();
  };
  return { service, list, report, shown, readToEnd };
}

test("pages are asked one at a time, from 0 to the last and no further", async () => {
  const { service, list, shown, readToEnd } = await opened(7);
  await Promise.all([list.loadMore(), list.loadMore()]);
  await readToEnd();
  expect(service.asked).toEqual([0, 1, 2]);
  expect(shown()).toEqual(service.ids);
});

test("a failed page is told once, keeps the rows and is asked for again", async () => {
  const { service, list, report, shown } = await opened(7);
  service.down = true;
  await list.loadMore();
  expect(report.mock.calls).toEqual([["请求超时"]]);
  expect(shown()).toEqual([1, 2, 3]);
  service.down = false;
  await list.retry();
  expect(service.asked).toEqual([0, 1, 1]);
});

test("a row pushed into the next page by a new one shows once", async () => {
  const { service, list, shown } = await opened(6);
  service.ids.unshift(99);
  await list.loadMore();
  expect(shown()).toEqual([1, 2, 3, 4, 5]);
});

test("a pull overtakes the page that is on its way", async () => {
  const { list, shown } = await opened(9);
  await list.loadMore();
  await Promise.all([list.loadMore(), list.refresh()]);
  expect(shown()).toEqual([1, 2, 3]);
});

test.each([
  { name: "one row", gone: [2], whileLoading: false },
  { name: "more than a page", gone: [1, 2, 4, 6], whileLoading: false },
  { name: "every shown row", gone: [1, 2, 3, 4, 5, 6], whileLoading: false },
  { name: "a row while a page is on its way", gone: [5], whileLoading: true },
])("after deleting $name no other row is skipped", async ({ gone, whileLoading }) => {
  const { service, list, shown, readToEnd } = await opened(11);
  await list.loadMore();
  service.ids = service.ids.filter((id) => !gone.includes(id));
  if (whileLoading) void list.loadMore();
  list.remove(gone);
  await readToEnd();
  expect(shown()).toEqual(service.ids);
});

test.each([null, "rubbish", { data_list: null }, { data_list: [null] }])("%j is an empty, ended list", async (data) => {
  const list = new PageLoader(async () => ({ code: 200, data: data as never }), String, vi.fn());
  await list.reload();
  expect(list.state.get()).toMatchObject({ rows: [], nextPage: 1, totalPages: expect.toBeOneOf([0, 1]) });
});

test.each([
  { says: 1, next: [0, 2] },
  { says: 0, next: [0, 1, 2] },
])("a service that calls every page number $says is asked for $next", async ({ says, next }) => {
  const fetchPage = vi.fn(async (_: number) => ({ code: 200, data: { total_page: 3, current_index: says } }));
  const list = new PageLoader(fetchPage, String, vi.fn());
  await list.reload();
  for (let turn = 0; turn < 5; turn++) await list.loadMore();
  expect(fetchPage.mock.calls.flat()).toEqual(next);
});

test("a loader that throws ends as a failure that can be tried again", async () => {
  const list = new PageLoader(() => Promise.reject(new TypeError("odd answer")), String, vi.fn());
  await expect(list.reload()).rejects.toThrow("odd answer");
  expect(list.state.get()).toMatchObject({ running: undefined, failure: { step: "reload", text: "加载失败" } });
});

test("rows that have left the filter stay in sight, and no other row is skipped", async () => {
  const { service, list, shown, readToEnd } = await opened(11);
  const all = service.ids;
  for (const left of [[2], [1, 3, 4]]) {
    service.ids = service.ids.filter((id) => !left.includes(id));
    list.unlist(left);
    await list.loadMore();
  }
  await readToEnd();
  expect(shown()).toEqual(all);
});

test("a row added at the end comes once, and hides no row that a deletion has moved up", async () => {
  const { service, list, shown, readToEnd } = await opened(7);
  service.ids.push(8);
  list.putLast({ id: 8 });
  service.ids.shift();
  list.remove([1]);
  await readToEnd();
  expect(shown()).toEqual([2, 3, 8, 4, 5, 6, 7]);
});

test("a long list catches up in place: no row goes before the newer ones are there, and the next page comes first", async () => {
  const { service, list, report, shown } = await opened(11);
  await list.loadMore();
  await list.loadMore();
  const before = shown();
  service.ids = service.ids.filter((id) => id !== 2);
  service.asked = [];

  const seen = new Set<string>();
  list.state.subscribe(() => seen.add(shown().join()));
  list.catchUp();
  await vi.waitFor(() => expect(shown()).toEqual([1, 3, 4, 5, 6, 7, 8, 9, 10]));
  expect([...seen]).toEqual([shown().join()]);
  expect([before.length, service.asked]).toEqual([9, [0, 1, 2]]);

  service.ids = service.ids.filter((id) => id !== 3);
  list.catchUp();
  await list.loadMore();
  await vi.waitFor(() => expect(shown()).toEqual(service.ids));
  expect(report).not.toHaveBeenCalled();
});

test("a reader of the third page keeps their place when the list is loaded again", async () => {
  const { service, list, shown } = await opened(11);
  await list.loadMore();
  await list.loadMore();
  service.ids = service.ids.filter((id) => id !== 8);
  await list.reload();
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6, 7, 9, 10]);
});

test("a later page that never comes isn't asked for without end", async () => {
  vi.useFakeTimers();
  let lost = 0;
  const fetchPage = vi.fn(async (page_no: number) =>
    page_no === 1 && lost++ > 0
      ? { code: -1, msg: "请求超时" }
      : { code: 200, data: { data_list: [{ id: page_no }], total_page: 3 } },
  );
  const list = new PageLoader(fetchPage, (row) => row.id, vi.fn());
  await list.reload();
  await list.loadMore();
  list.catchUp();
  await vi.advanceTimersByTimeAsync(600_000);
  vi.useRealTimers();
  expect(lost).toBe(7);
});
