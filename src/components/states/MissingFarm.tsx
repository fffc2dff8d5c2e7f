import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { fetchFarms } from "@/common/api/farms";
import { defaultFarmOf } from "@/common/farm/currentFarm";
import { rem, space } from "@/common/layout";
import { silently } from "@/common/loading/useKeyedLoader";
import { useLoad } from "@/common/loading/useLoad";
import { navigate, useReturn } from "@/common/navigation";
import { dispatchAndSave, setDefaultFarm, useAppSelector } from "@/store";
import { Button } from "../buttons/Button";
import { RefreshScroll } from "../list/RefreshScroll";
import { EmptyTip } from "./EmptyTip";
import { LoadState } from "./LoadState";

const createFarm = () => navigate("DigitalFarm", { mode: "createFarm" });

/**
 * Stands in place of what needs a current farm, and leads to making one. The farms may only have failed to load at
 * sign-in, so it keeps looking for one.
 */
export function MissingFarm({ busy = false }: { busy?: boolean }) {
  // Signing out empties the current farm while the screen is still rendered.
  const signedIn = useAppSelector((state) => state.common.hasSignedIn);
  const farms = useLoad(() => fetchFarms(), { enabled: signedIn, onError: silently });
  useReturn(farms.data ? farms.refresh : farms.reload);

  const found = defaultFarmOf(farms.data);
  useEffect(() => {
    if (found) void dispatchAndSave(setDefaultFarm(found));
  }, [found]);

  const noFarm = (
    <EmptyTip icon="EmptyNoFarm" iconSize={[240, 180]} mainTip="无农场数据" subTip="请点击下方按钮创建农场">
      <Button title="创建农场" kind="quiet" icon="AddBtn" onPress={createFarm} style={styles.create} />
    </EmptyTip>
  );
  return (
    <RefreshScroll onRefresh={farms.refresh}>
      <LoadState
        load={{ ...farms, loading: farms.loading || busy }}
        isEmpty={!found}
        empty={noFarm}
        style={styles.place}
      />
    </RefreshScroll>
  );
}

const styles = StyleSheet.create({
  place: { paddingTop: rem(96) },
  create: { paddingHorizontal: space.xxl },
});
