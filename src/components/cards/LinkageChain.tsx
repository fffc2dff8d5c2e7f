import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/common/layout";
import { Picture } from "../base/Picture";
import { DataTypeIcon } from "../images/DataTypeIcon";

interface LinkageChainProps {
  /** How many devices the rule switches. */
  deviceCount: number;
  /** The data types that it watches. */
  types: readonly number[];
}

/** A linkage rule in three pictures: a device, a link and the first data type. A badge says that there are more. */
export function LinkageChain({ deviceCount, types: [first, ...others] }: LinkageChainProps) {
  return (
    <View style={styles.chain}>
      <End more={deviceCount > 1 && "多台联动设备"}>
        <Picture name="LinkageEquipment01" size={28} />
      </End>
      <Picture name="IconLinkage" size={16} tint="textTip" />
      <End more={others.length > 0 && "多个阈值"}>{first !== undefined && <DataTypeIcon type={first} size={28} />}</End>
    </View>
  );
}

function End({ more, children }: { more: string | false; children: ReactNode }) {
  return (
    <View>
      {children}
      {more && <Picture name="IconMoreThreshold" label={more} size={14} style={styles.badge} />}
    </View>
  );
}

const styles = StyleSheet.create({
  chain: { flexDirection: "row", alignItems: "center", gap: space.m },
  badge: { position: "absolute", right: -space.xs, bottom: -space.xxs },
});
