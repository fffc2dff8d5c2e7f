import { useState } from "react";
import { FlatList, Keyboard, StyleSheet, View } from "react-native";
import { systemAlert } from "@/common/feedback";
import { rem, safePaddingBottom, space } from "@/common/layout";
import { useInFlight } from "@/common/loading/useInFlight";
import { navigate } from "@/common/navigation";
import { confirm } from "@/common/overlays";
import { read, request } from "@/common/request";
import { rowsOf } from "@/common/utils/values";
import type { RelatedUserRecord, UserCardRecord } from "@/records";
import { NavButton } from "../frame/NavButton";
import { Page } from "../frame/Page";
import { SearchBar } from "../inputs/SearchBar";
import { UserRow } from "../rows/UserRow";
import { EmptyTip } from "../states/EmptyTip";

type Candidate = UserCardRecord & Pick<RelatedUserRecord, "phone">;

interface UserSearchPageProps {
  /** Runs once the question about that user has been answered with yes. */
  onGrant: (user_id: string) => unknown;
  /** The question about a scanned card stands in the system's own alert. */
  cardInSystemAlert?: boolean;
}

// The address ends in a slash, so without a segment it asks for the empty word.
const searchUsers = (keyword: string) => request("searchForUser", { path: keyword ? [keyword] : [] });

const questionAbout = ({ nick_name, phone }: Candidate) => `确定授权给 ${nick_name ?? ""}(${phone ?? ""}) ?`;

/** The page "授权对象": finds the user to authorise by phone number, nickname or QR card, and asks before granting. */
export function UserSearchPage({ onGrant, cardInSystemAlert }: UserSearchPageProps) {
  const [keyword, setKeyword] = useState("");
  const [found, setFound] = useState<RelatedUserRecord[]>();

  const [search] = useInFlight(async () => {
    Keyboard.dismiss();
    const answer = await read(searchUsers(keyword.trim()));
    if (answer) setFound(rowsOf(answer.data));
  });

  const authToUserTip = async (user: Candidate) => {
    if (await confirm(questionAbout(user))) onGrant(String(user.user_id));
  };

  const askInSystemAlert = (card: Candidate) =>
    systemAlert("提示", questionAbout(card), [
      { text: "否", style: "cancel" },
      { text: "是", onPress: () => onGrant(String(card.user_id)) },
    ]);

  const toScanQrCode = () =>
    navigate("QRCodeScanner", {
      callback(scanned) {
        if ("user_id" in scanned) (cardInSystemAlert ? askInSystemAlert : authToUserTip)(scanned);
      },
    });

  return (
    <Page title="授权对象" right={<NavButton label="扫一扫" bold onPress={toScanQrCode} />}>
      <View style={styles.bar}>
        <SearchBar
          placeholder="请输入对方手机号或昵称"
          value={keyword}
          onChangeText={setKeyword}
          onSubmit={() => search()}
          style={styles.field}
        />
        <NavButton label="查找" bold onPress={search} />
      </View>
      <FlatList
        data={found}
        keyExtractor={({ user_id }, index) => `${user_id} ${index}`}
        renderItem={({ item }) => <UserRow user={item} detail={item.phone} onPress={() => authToUserTip(item)} />}
        ListEmptyComponent={
          <EmptyTip subTip={found ? "没有找到相关用户" : "查找对方，或扫一扫对方的二维码"} style={styles.empty} />
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", paddingLeft: space.l, paddingRight: space.xs, paddingVertical: space.m },
  field: { flex: 1 },
  list: { paddingBottom: safePaddingBottom + space.m },
  empty: { paddingTop: rem(72) },
});
