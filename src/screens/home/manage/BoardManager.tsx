import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { alert, confirmRemoval, NavigationServices, navigate, safePaddingBottom, space, write } from "@/common";
import { LoadState, NavButton, Page, SearchBar } from "@/components";
import type { BoardRecord } from "@/records";
import { useAppSelector } from "@/store";
import { delBoard } from "../board/requests";
import { BoardItem } from "./BoardItem";
import { useBoardSearch } from "./useBoardSearch";

/** The boards of the current farm, to search, add, edit and delete. One always stays. */
export function BoardManager() {
  const farmID = useAppSelector((state) => state.defaultFarm.id ?? "");
  const ownsFarm = useAppSelector((state) => state.defaultFarm.owner === 1);
  const boards = useBoardSearch(farmID);
  const [typed, setTyped] = useState("");

  const afterChange = () => {
    setTyped("");
    void boards.search("");
    NavigationServices.refresh("TabHome", { boardListSN: Date.now() });
  };

  const add = () => navigate("BoardEditor", { mode: "CREATE", callback: afterChange });
  const edit = (boardInfo: BoardRecord) => navigate("BoardEditor", { mode: "EDIT", boardInfo, callback: afterChange });

  const remove = async ({ id }: BoardRecord) => {
    const count = await boards.count();
    if (count === undefined) return;
    if (count <= 1) return alert("提示", "至少得保留一个看板");
    if (!(await confirmRemoval("是否删除此看板"))) return;
    if (await write(delBoard(farmID, id))) boards.remove(id);
    afterChange();
  };

  return (
    <Page title="看板管理" right={<NavButton label="添加看板" onPress={add} />}>
      <SearchBar
        placeholder="输入看板名称进行搜索"
        value={typed}
        onChangeText={setTyped}
        onSubmit={boards.search}
        style={styles.search}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.rows}>
        <LoadState load={boards.load} empty="没有找到相关看板">
          {boards.rows.map((board) => (
            <BoardItem
              key={board.id}
              board={board}
              mayChange={ownsFarm || board.owner === 1}
              onEdit={() => edit(board)}
              onDelete={() => remove(board)}
            />
          ))}
        </LoadState>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.l, marginTop: space.m, marginBottom: space.xs },
  rows: { gap: space.m, padding: space.l, paddingTop: space.s, paddingBottom: space.l + safePaddingBottom },
});
