// What the three tabs of a land share.
import { StyleSheet } from "react-native";
import { space } from "@/common";
import { Button } from "@/components";
import type { LandParcelRecord } from "@/records";

export interface LandTabProps {
  landBrief: LandParcelRecord;
  /** The page's `is_owner`. */
  owner: number;
  farmID: string;
}

/** Stands above a tab's content. It is offered to visitors too: a farm's staff count as such, and the server decides. */
export function AddButton({ title, owner, onPress }: { title: string; owner: number; onPress: () => unknown }) {
  if (owner !== 0 && owner !== 1) return null;
  return <Button title={title} kind="quiet" icon="BtnAddStroke" onPress={onPress} style={styles.add} />;
}

const styles = StyleSheet.create({ add: { marginHorizontal: space.l, marginTop: space.m } });
