import { View } from "react-native";
import {
  confirmRemoval,
  farmName,
  fetchFarms,
  isCurrentFarm,
  navigate,
  pickDefaultFarm,
  request,
  space,
  themed,
  toast,
  useAppEvent,
  useFilter,
  useNav,
  usePagedList,
  write,
} from "@/common";
import { Button, EmptyTip, FarmCard2, NavButton, Page, PagedList, SearchBar } from "@/components";
import type { FarmRecord } from "@/records";
import { dispatchAndSave, setDefaultFarm } from "@/store";
import { FarmFilterBar, OWN_FARMS, queryOf } from "./FarmFilterBar";

function makeCurrent(farm?: FarmRecord) {
  void dispatchAndSave(setDefaultFarm(farm ?? {}));
}

async function replaceCurrent(deleted: FarmRecord) {
  const next = await pickDefaultFarm();
  // The user may have chosen a farm themselves while the list was on its way.
  if (isCurrentFarm(deleted.id)) makeCurrent(next);
}

export function FarmSwitchPage() {
  const styles = useStyles();
  const { close } = useNav();
  const filter = useFilter(OWN_FARMS);
  const farms = usePagedList<FarmRecord>(() => fetchFarms(queryOf(filter.value)), {
    query: filter,
    keyOf: (farm) => farm.id,
  });
  useAppEvent("updateFarmSwitchPage", farms.reload);

  const choose = (farm: FarmRecord) => {
    makeCurrent(farm);
    close();
  };

  const remove = async (farm: FarmRecord) => {
    if (farm.owner !== 1) return toast("权限不足");
    if (!(await confirmRemoval(`是否删除农场 ${farmName(farm)} ?`, "删除"))) return;
    if (!(await write(request("delOwnFarm", { path: [farm.id] })))) return;
    farms.remove(farm.id);
    if (isCurrentFarm(farm.id)) await replaceCurrent(farm);
  };

  const addFarm = () => navigate("DigitalFarm", { mode: "createFarm" });

  return (
    <Page title="选择农场" right={<NavButton label="创建农场" icon="AddBtn" onPress={addFarm} />}>
      <View style={styles.filters}>
        <SearchBar
          placeholder="输入农场名称搜索"
          onSubmit={(text) => filter.choose({ name: text.trim() })}
          style={styles.search}
        />
        <FarmFilterBar filter={filter} />
      </View>
      <PagedList
        list={farms}
        cards
        renderItem={(farm) => <FarmCard2 info={farm} onPress={() => choose(farm)} onDelete={() => remove(farm)} />}
        empty={
          <EmptyTip icon="SearchNoResult" mainTip="空" subTip="未查找到相关农场">
            {/* Who only works for others has no farm of their own. */}
            {filter.value.owner === 1 && (
              <Button title="查看授权农场" kind="quiet" onPress={() => filter.choose({ owner: 2 })} />
            )}
          </EmptyTip>
        }
        endText={null}
      />
    </Page>
  );
}

const useStyles = themed((color) => ({
  filters: { backgroundColor: color.nav },
  search: { marginHorizontal: space.l, marginTop: space.m },
}));
