import { expect, test } from "vitest";
import { withQuery } from "@/common/request/address";
import { initialState } from "@/store/state";
import { conditionOf } from "./filter";

const devices = (deviceType: number) => ({ mainTypeIndex: 0, subTypeIndex: 0, deviceType, title: "" });
const category = (...checkedList: number[]) => ({ checkedList, title: "" });
const sort = (checked: number) => ({ checked, title: "" });

test.each([
  [{}, "region_id=&owner=0&order_file=&order_direct="],
  [{ category: category(2, 0), sort: sort(1) }, "region_id=&owner=2&order_file=0&order_direct=1"],
  [
    { type: devices(-1), category: category(-1, -1) },
    "region_id=&owner=&status=&device_type=&order_file=&order_direct=&include_is_set_warn=1",
  ],
  [
    { type: devices(5), category: category(0, 1), sort: sort(2), region: { id: "11", title: "" } },
    "region_id=11&owner=1&status=0&device_type=5&order_file=1&order_direct=0&include_is_set_warn=1",
  ],
])("%j asks for %s", (change, query) => {
  expect(withQuery("", conditionOf({ ...initialState.collectionFilter, ...change }))).toBe(`?${query}`);
});
