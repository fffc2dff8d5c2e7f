import { useState } from "react";
import { View } from "react-native";
import { message, radius, rem, request, space, themed, useLoad, withLoading, write } from "@/common";
import { Button, CheckBox, LoadState, Page, Picture, Text } from "@/components";
import { fetchRegions } from "./fetchRegions";
import { useSubscription } from "./useSubscription";

export function PolicySubscribeSetting() {
  const styles = useStyles();
  const provinces = useLoad(fetchRegions, { onError: message });
  const { stored, ids, onSelect } = useSubscription();
  const loading = provinces.loading || stored.loading;
  const [loadedInstead, setLoadedInstead] = useState(false);

  const onSave = async () => {
    setLoadedInstead(!stored.data);
    // Saving replaces the whole subscription: without the stored one it would drop what the user never saw.
    if (!stored.data) return withLoading(stored.reload());
    const query = { province_code: ids.join("-") };
    await write(request("setPolicySubscribe", { query }), { message: "订阅成功" });
  };

  const notice = stored.error
    ? "原有订阅没能加载，点“保存订阅”重试"
    : loadedInstead && stored.data && "已加载原有订阅，请确认后再保存";

  return (
    <Page
      look="plain"
      scroll
      padded
      footer={
        <>
          {notice ? (
            <Text role="status" tone="warning" center>
              {notice}
            </Text>
          ) : null}
          <Button title="保存订阅" onPress={onSave} />
        </>
      }
    >
      <View style={styles.head}>
        <Picture name="PolicySubscribeBanner" size={[216, 190]} />
        <Text role="heading" size="headline" bold>
          开启专属订阅
        </Text>
        <Text tone="textSub">享受订阅的农业资讯更新提醒</Text>
      </View>
      <LoadState
        load={{ ...provinces, loading }}
        isEmpty={loading || !provinces.data?.length}
        empty="暂无可订阅的地区"
        size="card"
      >
        <View style={styles.boxes}>
          {provinces.data?.map(({ regionId, regionName }) => (
            <CheckBox
              key={regionId}
              title={regionName}
              checkboxSide="right"
              checked={ids.includes(String(regionId))}
              onChange={(on) => onSelect(String(regionId), on)}
              style={styles.box}
            />
          ))}
        </View>
      </LoadState>
    </Page>
  );
}

const useStyles = themed((color) => ({
  head: { alignItems: "center", gap: space.s, marginTop: -space.l, marginBottom: space.xl },
  boxes: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: space.s },
  box: { width: rem(167), paddingHorizontal: space.m, borderRadius: radius.m, backgroundColor: color.fill },
}));
