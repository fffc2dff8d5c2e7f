import { View } from "react-native";
import { Constants, type Load, navigate, radius, rem, space, themed, Utils } from "@/common";
import { Avatar, Button, Line, LoadState, Text, userName } from "@/components";
import type { PublicProfileRecord } from "@/records";

interface ProfilePanelProps {
  userID: string;
  profile: Load<PublicProfileRecord>;
  mayWrite: boolean;
}

/** Who the user is, under a gap through which the page's picture shows. */
export function ProfilePanel({ userID, profile, mayWrite }: ProfilePanelProps) {
  const styles = useStyles();
  const { head_picture, sex, create_at } = profile.data ?? {};
  const name = profile.data && !Utils.isEmpty(profile.data) ? userName(profile.data) : "用户名";
  const enterChatRoom = () => navigate("ChatRoom", { target_name: name, target_user_id: userID });

  return (
    <View style={styles.panel}>
      <View style={styles.top}>
        <Avatar uri={head_picture} size={80} resize={80} fallback="DefaultImg2" style={styles.avatar} />
        {mayWrite && <Button small title="私信" icon="IconLetter" onPress={enterChatRoom} />}
      </View>
      <Text role="heading" aria-level={2} size="headline" bold numberOfLines={2}>
        {name}
      </Text>
      <InfoItem title="性别" value={Constants.sex[sex ?? -1]} />
      <InfoItem title="注册时间" value={create_at ? Utils.formatDate(new Date(create_at * 1000)).fullDateStr_zh : ""} />
      <LoadState load={profile} isEmpty={profile.error !== undefined} size="line" />
      <Line />
    </View>
  );
}

const InfoItem = ({ title, value }: { title: string; value?: string }) => (
  <View accessible style={useStyles().item}>
    <Text tone="textSub">{title}</Text>
    <Text>{value}</Text>
  </View>
);

const useStyles = themed((color) => ({
  panel: {
    marginTop: rem(262),
    gap: space.m,
    paddingHorizontal: space.l,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.card,
  },
  top: { height: rem(52), flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between" },
  avatar: { borderWidth: rem(3), borderColor: color.card, backgroundColor: color.card },
  item: { flexDirection: "row", justifyContent: "space-between" },
}));
