import { View } from "react-native";
import { farmName, radius, space, themed } from "@/common";
import { Button, FarmShareSwitch, Text } from "@/components";
import type { FarmBaseRecord } from "@/records";

interface FarmDetailHeaderProps {
  farmID: string;
  farm?: FarmBaseRecord;
  onConcernPress: () => unknown;
  goFarmReview: () => void;
}

/** Name and address on the cover, with the sharing switch for the owner and the follow button for all others. */
export function FarmDetailHeader({ farmID, farm, onConcernPress, goFarmReview }: FarmDetailHeaderProps) {
  const styles = useStyles();
  const owns = farm?.is_owner === 1;
  return (
    <View style={[styles.header, owns && styles.aboveSwitch]}>
      <View style={styles.texts}>
        <Text size="headline" tone="onColor" bold numberOfLines={2}>
          {farm && farmName(farm)}
        </Text>
        <Text size="caption" tone="onColor" numberOfLines={2}>
          {farm?.address}
        </Text>
        {owns && (
          <FarmShareSwitch
            onColor
            farmID={farmID}
            share={farm.share}
            auditStatus={farm.audit_status}
            onReview={goFarmReview}
          />
        )}
      </View>
      {farm && !owns && <Button small title={farm.is_collected === 1 ? "取消关注" : "关注"} onPress={onConcernPress} />}
    </View>
  );
}

/** The person in charge. */
export function OwnerInfo({ farm }: { farm: FarmBaseRecord }) {
  return (
    <View style={useStyles().owner}>
      <Text size="lead" bold>
        {farm.principal_name || "未填写负责人"}
      </Text>
      <Text tone="textSub" selectable>
        电话：{farm.principal_phone}
      </Text>
    </View>
  );
}

const useStyles = themed((color) => ({
  header: { padding: space.l, flexDirection: "row", alignItems: "flex-end", gap: space.m },
  aboveSwitch: { paddingBottom: space.xs },
  texts: { flex: 1, gap: space.xs },
  owner: {
    marginHorizontal: space.l,
    marginTop: space.s,
    padding: space.l,
    gap: space.xs,
    borderRadius: radius.m,
    backgroundColor: color.fill,
  },
}));
