import { request, useFilter, usePagedList, useParams } from "@/common";
import { FilterBar, FilterChoice, Page, PagedList } from "@/components";
import { DeviceItem } from "./DeviceItem";

const fetchDevices = (farm_id: string, device_type: number, page_no: number) =>
  request("getDevicesWithCondition", {
    query: { farm_id, page_no, device_type, page_size: 20, include_latest_data: 2 },
  });

/** A farm's devices of one type; the wheel offers the other types of the ring that was tapped. */
export function DeviceTypeStatList() {
  const { chartData, selData, farmID } = useParams("DeviceTypeStatList");
  const filter = useFilter({ type: selData.device_type });
  const devices = usePagedList((page_no) => fetchDevices(farmID, filter.value.type, page_no), {
    query: filter,
    keyOf: (device) => device.device_id,
  });
  const types = chartData.map(({ type_name, device_type }) => ({ title: type_name, value: device_type }));

  return (
    <Page title="设备数量分类统计">
      <FilterBar>
        <FilterChoice options={types} value={filter.value.type} onChoose={(type) => filter.choose({ type })} />
      </FilterBar>
      <PagedList
        list={devices}
        cards
        pull={false}
        empty="暂无设备"
        renderItem={(device) => <DeviceItem device={device} />}
      />
    </Page>
  );
}
