import { useState } from "react";
import { SectionList, View } from "react-native";
import {
  NavigationServices,
  openDevice,
  rem,
  safePaddingBottom,
  space,
  themed,
  touch,
  useLoad,
  useParams,
  windowWidth,
} from "@/common";
import {
  DeviceCard,
  FarmCard,
  FixedTheme,
  LoadState,
  Nav,
  Picture,
  Press,
  ROW_LAYOUT,
  RowArrow,
  Text,
} from "@/components";
import type { DeviceRecord, FarmRecord } from "@/records";
import { useAppSelector } from "@/store";
import { ProfilePanel } from "./ProfilePanel";
import { fetchProfile, fetchSharedDevices, fetchSharedFarms } from "./requests";
import { type SharedList, useSharedList } from "./useSharedList";

type Shared = FarmRecord | DeviceRecord;
type Section = Pick<SharedList<Shared>, "count" | "open" | "toggle"> & { title: string };

/** Up to this offset the bar floats over the picture. */
const FLOATS_UNTIL = 100;

/** A user's public page. It is light in both modes. */
export function PersonalInfo() {
  const [floats, setFloats] = useState(true);
  return (
    <FixedTheme mode="light" statusBar={floats ? "dark" : "light"}>
      <PublicPage floats={floats} onScroll={(offset) => setFloats(offset <= FLOATS_UNTIL)} />
    </FixedTheme>
  );
}

function PublicPage({ floats, onScroll }: { floats: boolean; onScroll: (offset: number) => void }) {
  const params = useParams("PersonalInfo");
  const userID = String(params.user_id);
  const styles = useStyles();
  const isSelf = useAppSelector((state) => String(state.userInfo.user_id) === userID);
  const profile = useLoad(() => fetchProfile(userID), { query: userID });
  const { farm_count, device_count } = profile.data ?? {};
  const farms = useSharedList<Shared>(farm_count, () => fetchSharedFarms(userID));
  const devices = useSharedList<Shared>(device_count, () => fetchSharedDevices(userID, device_count));

  // Farms on their way would push the other heading away from under the finger.
  const isInTheWay = farms.open && farms.load.loading;
  return (
    <View style={styles.page}>
      <Picture name="PersonInfoBG" contentFit="cover" style={styles.picture} />
      <Nav title="农场主资料" look={floats ? "over" : "bar"} style={styles.nav} />
      <SectionList
        sections={[
          { key: "farms", title: "共享农场", ...farms },
          ...(isInTheWay ? [] : [{ key: "devices", title: "共享设备", ...devices }]),
        ]}
        keyExtractor={(row, index) => ("device_id" in row ? row.device_id : row.id) ?? String(index)}
        ListHeaderComponent={
          <ProfilePanel userID={userID} profile={profile} mayWrite={!isSelf && !params.no_private_btn} />
        }
        renderSectionHeader={({ section }) => <CollapseButton {...section} key={section.key} />}
        renderItem={({ item }) => <SharedCard info={item} />}
        renderSectionFooter={({ section: { open, load, title } }) =>
          open ? <LoadState load={load} size="line" empty={`暂无${title}`} style={styles.ground} /> : null
        }
        stickySectionHeadersEnabled={false}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

function CollapseButton({ title, count, open, toggle }: Section) {
  const styles = useStyles();
  return (
    <View style={styles.ground}>
      <Press
        label={`${title} ${count ?? ""}`.trim()}
        aria-expanded={open}
        disabled={!toggle}
        onPress={toggle}
        style={styles.collapse}
      >
        <Text size="lead" bold style={styles.title}>
          {title}
        </Text>
        <Text tone="textSub">{count}</Text>
        <View style={[open && styles.turned, !toggle && styles.unseen]}>
          <RowArrow />
        </View>
      </Press>
    </View>
  );
}

function SharedCard({ info }: { info: Shared }) {
  const styles = useStyles();
  return (
    <View style={[styles.ground, styles.card]}>
      {"device_id" in info ? (
        <DeviceCard info={info} onPress={() => openDevice(info)} />
      ) : (
        <FarmCard info={info} onPress={() => NavigationServices.push("DigitalFarm", { farmID: info.id })} />
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  page: { flex: 1, backgroundColor: color.card },
  picture: { position: "absolute", width: windowWidth, height: rem(279) },
  nav: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 10 },
  content: { paddingBottom: safePaddingBottom },
  // Rows pass over the picture, which stays where it is.
  ground: { backgroundColor: color.card },
  collapse: { ...ROW_LAYOUT, height: touch(56) },
  title: { flex: 1 },
  turned: { transform: [{ rotate: "90deg" }] },
  unseen: { opacity: 0 },
  card: { paddingHorizontal: space.l, paddingBottom: space.m },
}));
