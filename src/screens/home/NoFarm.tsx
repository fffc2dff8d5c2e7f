import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { defaultFarmOf, fetchFarms, navigate, rem, silently, space, useLoad, useReturn } from "@/common";
import { Button, EmptyTip, LoadState, RefreshScroll } from "@/components";
import { dispatchAndSave, setDefaultFarm, useAppSelector } from "@/store";
import { Header } from "./header/Header";

const createFarm = () => navigate("DigitalFarm", { mode: "createFarm" });

/** The home tab without a current farm. The list may only have failed at sign-in, so it keeps looking for one. */
export function NoFarm({ messageBar, waitsForBar }: { messageBar: ReactNode; waitsForBar: boolean }) {
  // Signing out empties the current farm while the tab is still rendered.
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
    <>
      <Header />
      {/* This header has no block for the bar to reach under. */}
      <View style={styles.clipped}>{messageBar}</View>
      <RefreshScroll onRefresh={farms.refresh}>
        <LoadState
          load={{ ...farms, loading: farms.loading || waitsForBar }}
          isEmpty={!found}
          empty={noFarm}
          style={styles.place}
        />
      </RefreshScroll>
    </>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: "hidden" },
  place: { paddingTop: rem(96) },
  create: { paddingHorizontal: space.xxl },
});
