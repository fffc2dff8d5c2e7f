import { StyleSheet, View } from "react-native";
import { TOUCH } from "@/common";
import { Avatar, Press } from "@/components";

interface UserAvatarProps {
  uri?: string | null;
  name?: string | null;
  /** Opens the user's page; the system has none. */
  onPress?: () => unknown;
}

/** The picture of who wrote a message or a letter. */
export function UserAvatar({ uri, name, onPress }: UserAvatarProps) {
  const picture = <Avatar uri={uri} size={40} resize={40} fallback="DefaultImg2" />;
  if (!onPress) return <View style={styles.place}>{picture}</View>;
  return (
    <Press label={`${name || "用户"}的资料`} onPress={() => onPress()} style={styles.place}>
      {picture}
    </Press>
  );
}

const styles = StyleSheet.create({
  place: { width: TOUCH, height: TOUCH, alignItems: "center", justifyContent: "center" },
});
