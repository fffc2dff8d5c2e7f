import { useEffect } from "react";
import { AccessibilityInfo, View } from "react-native";
import { navHeight, pixel, radius, space, TOUCH } from "@/common/layout";
import { useObservable } from "@/common/observable";
import { dismissNotice, type Notice, openNotice, shownNotices } from "@/common/push/notices";
import { themed } from "@/common/theme";
import { isInForeground, onBackground, onForeground } from "@/platform/appState";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";

const SHOWING_TIME = 10_000;

/** Stands in for the system's notifications where the app has no push kit. */
export function Notices() {
  const notices = useObservable(shownNotices);
  const styles = useStyles();
  return (
    <View style={styles.stack} role="log" aria-label="通知">
      {notices.map((notice) => (
        <NoticeCard key={notice.id} notice={notice} />
      ))}
    </View>
  );
}

function NoticeCard({ notice }: { notice: Notice }) {
  const styles = useStyles();

  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(notice.text);
    // Its time runs only while somebody can see it: one that came to a hidden tab waits for the user.
    let timer: ReturnType<typeof setTimeout> | undefined;
    const pause = () => clearTimeout(timer);
    const run = () => {
      pause();
      timer = setTimeout(() => dismissNotice(notice), SHOWING_TIME);
    };
    if (isInForeground()) run();
    const stops = [pause, onForeground(run), onBackground(pause)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [notice]);

  return (
    <View style={styles.card}>
      <Press label={notice.text} style={styles.body} onPress={() => openNotice(notice)}>
        <Picture name="MessageIconNotification" size={32} />
        <Text size="lead" numberOfLines={3} style={styles.text}>
          {notice.text}
        </Text>
      </Press>
      <Press label="关闭通知" style={styles.close} onPress={() => dismissNotice(notice)}>
        <Picture name="IconX" size={16} tint="textSub" />
      </Press>
    </View>
  );
}

const useStyles = themed((color, mode) => ({
  // Below the navigation bar, so that the way back stays free.
  stack: {
    position: "absolute",
    top: navHeight + space.xs,
    left: space.m,
    right: space.m,
    gap: space.s,
    pointerEvents: "box-none",
  },
  card: {
    flexDirection: "row",
    borderRadius: radius.m,
    borderWidth: pixel,
    borderColor: color.hairline,
    backgroundColor: color.modal,
    boxShadow: `0 6px 20px ${mode === "dark" ? color.mask : color.hairline}`,
  },
  body: { flex: 1, flexDirection: "row", alignItems: "center", gap: space.m, padding: space.m, paddingRight: 0 },
  text: { flex: 1 },
  close: { width: TOUCH, alignItems: "center", justifyContent: "center" },
}));
