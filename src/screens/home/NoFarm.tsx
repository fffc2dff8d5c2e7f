import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { MissingFarm } from "@/components";
import { Header } from "./header/Header";

/** The home tab without a current farm. */
export function NoFarm({ messageBar, waitsForBar }: { messageBar: ReactNode; waitsForBar: boolean }) {
  return (
    <>
      <Header />
      {/* This header has no block for the bar to reach under. */}
      <View style={styles.clipped}>{messageBar}</View>
      <MissingFarm busy={waitsForBar} />
    </>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: "hidden" } });
