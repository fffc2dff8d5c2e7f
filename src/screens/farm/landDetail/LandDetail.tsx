import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { pixel, space, themed, useParams } from "@/common";
import { KeptPane, LandFacts, Page, TabBar, Text } from "@/components";
import { LandCropsTab } from "./LandCrop";
import { LandDevicesTab } from "./LandDevicesTab";
import { LandForewarningTab } from "./LandForewarningTab";

const TABS = [
  { title: "作物", Tab: LandCropsTab },
  { title: "设备", Tab: LandDevicesTab },
  { title: "预警", Tab: LandForewarningTab },
];

/** One land with its crops, its devices and its warning rule. All three load on opening. */
export function LandDetail() {
  const { landInfo, farm_id, is_owner } = useParams("LandDetail");
  const styles = useStyles();
  const [shown, setShown] = useState(0);

  return (
    <Page title="地块详情">
      <View style={styles.header}>
        <View style={styles.land}>
          <Text role="heading" aria-level={2} size="headline" bold numberOfLines={2}>
            {landInfo.land_parcel_name}
          </Text>
          <LandFacts land={landInfo} />
        </View>
        <TabBar tabs={TABS} onChange={setShown} />
      </View>
      <View style={styles.panes}>
        {TABS.map(({ title, Tab }, index) => (
          <KeptPane
            key={title}
            shown={index === shown}
            style={[StyleSheet.absoluteFill, index !== shown && styles.away]}
          >
            <Tab landBrief={landInfo} owner={is_owner ?? 0} farmID={farm_id} />
          </KeptPane>
        ))}
      </View>
    </Page>
  );
}

const useStyles = themed((color) => ({
  header: { backgroundColor: color.nav, borderBottomWidth: pixel, borderColor: color.hairline },
  land: { gap: space.s, padding: space.l, paddingBottom: space.s },
  panes: { flex: 1 },
  away: { opacity: 0, pointerEvents: "none" },
}));
