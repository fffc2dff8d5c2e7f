import { useState } from "react";
import { navigate, Utils, useDictionaries, useParams } from "@/common";
import { useDialog, useOverlay } from "@/components";
import type { DiscoveryFilterRecord } from "@/records";
import { DeviceTypePanel } from "./DeviceTypePanel";
import { FilterOptionGroup, FilterOptionRow, FilterSheet } from "./FilterSheet";
import { ALL, ALL_DEVICES, DEFAULT_FILTER } from "./filter";

const NO_KIND = { selAll: false, selFarm: false, selDeviceType: null };

const RIGHTS = [
  { owner: ALL, title: "全部权限" },
  { owner: 1, title: "我的" },
  { owner: 2, title: "授权的" },
];

function deviceChoiceText(type: number | null) {
  if (type === null) return undefined;
  return type === ALL ? ALL_DEVICES.name : Utils.getDeviceTypeName(type);
}

export function DiscoveryFilter() {
  const { initFilter, callback } = useParams("DiscoveryFilter");
  const { frame, leave } = useOverlay();
  const typePanel = useDialog();
  useDictionaries();
  const [filter, setFilter] = useState(initFilter);

  const change = (fields: Partial<DiscoveryFilterRecord>) => setFilter((last) => ({ ...last, ...fields }));

  const chooseRegion = () =>
    navigate("RegionFilterModal", {
      callback: (id, regionName, address) => change({ selRegion: { regionID: id ?? null, regionName, address } }),
    });

  return (
    <>
      <FilterSheet
        frame={frame}
        title="筛选"
        onCancel={leave}
        onReset={() => setFilter(DEFAULT_FILTER)}
        onConfirm={() => leave(() => callback(filter))}
      >
        <FilterOptionGroup title="选择城市定位">
          <FilterOptionRow
            title={filter.selRegion.regionName || DEFAULT_FILTER.selRegion.regionName}
            onPress={chooseRegion}
          />
        </FilterOptionGroup>
        <FilterOptionGroup title="选择显示农场、设备或全部">
          <FilterOptionRow title="全部" checked={filter.selAll} onPress={() => change({ ...NO_KIND, selAll: true })} />
          <FilterOptionRow
            title="农场"
            checked={filter.selFarm}
            onPress={() => change({ ...NO_KIND, selFarm: true })}
          />
          <FilterOptionRow title="设备" subTitle={deviceChoiceText(filter.selDeviceType)} onPress={typePanel.show} />
        </FilterOptionGroup>
        <FilterOptionGroup title="选择权限类型">
          {RIGHTS.map(({ owner, title }) => (
            <FilterOptionRow
              key={owner}
              title={title}
              checked={filter.selOwner === owner}
              onPress={() => change({ selOwner: owner })}
            />
          ))}
        </FilterOptionGroup>
      </FilterSheet>
      <DeviceTypePanel
        dialog={typePanel}
        initialType={initFilter.selDeviceType}
        onConfirm={(selDeviceType) => change({ ...NO_KIND, selDeviceType })}
      />
    </>
  );
}
