import { StyleSheet, View } from "react-native";
import { rowsOf, space, TOUCH, useFilter, useLoad, useNav, usePagedList, useParams } from "@/common";
import { ActionRow, Line, LoadState, Page, PagedList, Press, SearchBar, Text } from "@/components";
import type { CropSubTypeRecord } from "@/records";
import { fetchHotCropTypes, searchCropTypes } from "./requests";

const pathOf = (type: CropSubTypeRecord) =>
  [type.crop_main_classify_name, type.crop_main_title_classify_name, type.crop_name].filter(Boolean).join(" - ");

/** Finds a crop's type in the catalogue, among the popular ones or by a word. */
export function CropTypeList() {
  const { callback } = useParams("CropTypeList");
  const { close } = useNav();
  const search = useFilter({ keyword: "" });
  const hasSearched = search.turn > 0;
  const found = usePagedList((page_no) => searchCropTypes(search.value.keyword, page_no), {
    keyOf: ({ id }) => id,
    query: search,
    enabled: hasSearched,
  });

  const choose = ({ id, crop_name, crop_main_classify_id, crop_main_classify_name }: CropSubTypeRecord) => {
    const mainClass = { crop_main_classify_id, crop_main_classify_name };
    close(() => callback({ ...mainClass, crop_sub_classify_id: id, crop_sub_classify_name: crop_name }));
  };

  return (
    <Page title="作物类型" look="plain">
      <SearchBar
        placeholder="输入要查找的作物类型"
        onSubmit={(text) => search.choose({ keyword: text.trim() })}
        style={styles.search}
      />
      <HotSearchBlock onChoose={choose} />
      <PagedList
        list={found}
        pull={false}
        empty={hasSearched ? "没有找到这种作物" : null}
        endText="已加载完毕"
        renderItem={(type) => (
          <>
            <ActionRow title={pathOf(type)} onPress={() => choose(type)} />
            <Line inset={16} />
          </>
        )}
      />
    </Page>
  );
}

function HotSearchBlock({ onChoose }: { onChoose: (type: CropSubTypeRecord) => void }) {
  const hot = useLoad(fetchHotCropTypes);
  const types = rowsOf(hot.data);
  return (
    <View style={styles.hot}>
      <Text tone="textSub" style={styles.lead}>
        热门搜索：
      </Text>
      <View style={styles.words}>
        <LoadState load={hot} isEmpty={types.length === 0} empty={null} size="line">
          {types.map((type) => (
            <Press key={type.id} label={type.crop_name} onPress={() => onChoose(type)} style={styles.word}>
              <Text tone="link" style={styles.underlined}>
                {type.crop_name}
              </Text>
            </Press>
          ))}
        </LoadState>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.l },
  hot: { margin: space.l, marginVertical: space.s, flexDirection: "row" },
  lead: { lineHeight: TOUCH },
  // Room for two lines, which is what the words take: they may come after what has been searched for.
  words: { flex: 1, minHeight: 2 * TOUCH, flexDirection: "row", flexWrap: "wrap", alignContent: "flex-start" },
  word: { paddingHorizontal: space.s, alignItems: "center", justifyContent: "center" },
  underlined: { lineHeight: TOUCH, textDecorationLine: "underline" },
});
