import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { alert, themed } from "@/common";
import { Line, NavButton, Page, PopMenu, Spinner, TabBar } from "@/components";
import { doNothing } from "./parts";
import { RegionOverview } from "./RegionOverview";

const REGIONS = ["1", "2"];
const WAIT = 1000;

const askForRegion = () => alert("添加区域名称", null, null, { prompt: { placeholder: "请输入区域名称" } });

const MENU = [
  { title: "区域管理", icon: "FloatGroup", onPress: doNothing },
  { title: "添加区域", icon: "FloatAdd", onPress: askForRegion },
  { title: "日志记录", icon: "FloatLog", onPress: doNothing },
] as const;

/** A sketch of controlling devices region by region. */
export function IntelligenceControl() {
  const [region, setRegion] = useState(0);
  const [menuOpen, setMenuOpen] = useState(false);
  const styles = useStyles();

  return (
    <Page title="智能控制" right={<NavButton label="菜单" icon="NavMenuBtn" onPress={() => setMenuOpen(true)} />}>
      <TabBar scrollable tabs={REGIONS} onChange={setRegion} />
      <Line />
      <View style={styles.content}>
        <RegionOverview />
        <BusyCover key={region} />
      </View>
      {menuOpen && <PopMenu label="菜单" entries={MENU} onHide={() => setMenuOpen(false)} />}
    </Page>
  );
}

/** Acts the loading of a region. */
function BusyCover() {
  const styles = useStyles();
  const [waiting, setWaiting] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setWaiting(false), WAIT);
    return () => clearTimeout(timer);
  }, []);

  return (
    waiting && (
      <View style={styles.cover}>
        <Spinner size="large" />
      </View>
    )
  );
}

const useStyles = themed((color) => ({
  content: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: "center", backgroundColor: color.backgroundSub },
}));
