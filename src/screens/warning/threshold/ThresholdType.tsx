import { useState } from "react";
import { View } from "react-native";
import {
  getDataTypeName,
  navigate,
  radius,
  rem,
  space,
  themed,
  touch,
  useDictionaries,
  useNav,
  useParams,
} from "@/common";
import { DataTypeIcon, EmptyTip, Line, MutiSelectorList, PopPage, ROW_LAYOUT, Text, useOverlay } from "@/components";

/** The first step of a new threshold: which data types it watches. The next step hands it to the opener. */
export function ThresholdType() {
  const params = useParams("ThresholdType");
  const styles = useStyles();
  const { frame, leave } = useOverlay();
  const { replace } = useNav();
  const [ticked, setTicked] = useState<number[]>([]);
  const offered = params.threshold_type_list ?? [];
  useDictionaries();

  const next = () => {
    const [type_represent] = ticked;
    if (type_represent === undefined) return;
    if (params.warnType === 1) {
      const { latestCollectData, fromPage, callback } = params;
      return navigate("InstantWarnThresholdForm", { collectTypeList: ticked, latestCollectData, fromPage, callback });
    }
    const { warnType: form_type, threshold_type_list: _, latestCollectData: __, ...passedOn } = params;
    replace("WarningValSetting", { ...passedOn, form_type, type_represent });
  };

  return (
    <PopPage frame={frame} title="选择阈值类型" onBack={leave} confirmText="下一步" onConfirm={next}>
      <MutiSelectorList
        data={offered}
        getID={(type) => type}
        getLabel={getDataTypeName}
        selected={ticked}
        maxSelectSize={params.warnType === 1 ? undefined : 1}
        onChange={setTicked}
        contentContainerStyle={styles.list}
        ListEmptyComponent={<EmptyTip subTip="没有可选的数据类型" style={styles.none} />}
        ListHeaderComponent={
          <Text size="caption" tone="textSub" style={styles.heading}>
            采集数据类型
          </Text>
        }
        renderItem={(type, index) => (
          <View style={[styles.cell, index === 0 && styles.first, index === offered.length - 1 && styles.last]}>
            {index > 0 && <Line inset={16} />}
            <View style={styles.row}>
              <DataTypeIcon type={type} size={20} />
              <Text size="lead" bold>
                {getDataTypeName(type)}
              </Text>
            </View>
          </View>
        )}
      />
    </PopPage>
  );
}

const useStyles = themed((color) => ({
  list: { padding: space.l },
  heading: { paddingHorizontal: space.xs, paddingBottom: space.s },
  none: { marginTop: rem(72) },
  cell: { borderLeftWidth: 1, borderRightWidth: 1, borderColor: color.hairline, backgroundColor: color.card },
  first: { borderTopWidth: 1, borderTopLeftRadius: radius.m, borderTopRightRadius: radius.m },
  last: { borderBottomWidth: 1, borderBottomLeftRadius: radius.m, borderBottomRightRadius: radius.m },
  row: { ...ROW_LAYOUT, height: touch(50) },
}));
