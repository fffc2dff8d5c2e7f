import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { navigate, radius, safePaddingTop, space, themed } from "@/common";
import { FarmShareSwitch } from "@/components";
import { useAppSelector } from "@/store";
import { Entries } from "./Entries";
import { FarmTitle } from "./FarmTitle";
import { HeaderButtons } from "./HeaderButtons";
import { Wash } from "./Wash";

/** The block on top of the home tab. With a current farm, `children` stand under its name. */
export function Header({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  const farm = useAppSelector((state) => state.defaultFarm);
  const [entriesOpen, setEntriesOpen] = useState(false);

  if (!farm.id)
    return (
      <View style={styles.bare}>
        <HeaderButtons />
      </View>
    );

  return (
    <View style={styles.block}>
      <Wash />
      <HeaderButtons entries={{ open: entriesOpen, toggle: () => setEntriesOpen(!entriesOpen) }} />
      <View style={styles.farm}>
        <FarmTitle farm={farm} />
        {farm.owner === 1 && (
          <FarmShareSwitch
            key={farm.id}
            farmID={farm.id}
            share={farm.share}
            auditStatus={farm.audit_status}
            onReview={() => farm.id && navigate("FarmReview", { farmID: farm.id })}
          />
        )}
      </View>
      {children}
      <Entries unfolded={entriesOpen} onClose={() => setEntriesOpen(false)} />
    </View>
  );
}

const useStyles = themed((color) => ({
  bare: { paddingTop: safePaddingTop },
  block: {
    zIndex: 1,
    paddingTop: safePaddingTop,
    paddingBottom: space.s,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.nav,
    boxShadow: "0 0 1px rgba(0, 0, 0, 0.12), 0 4px 16px rgba(0, 0, 0, 0.05)",
  },
  farm: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.xs,
  },
}));
