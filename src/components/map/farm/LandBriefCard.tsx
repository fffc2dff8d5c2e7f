import { StyleSheet, View } from "react-native";
import type { LandParcelRecord } from "@/records";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import type { ButtonProps } from "../../buttons/Button";
import { LandFacts } from "../../cards/LandFacts";
import { RowArrow } from "../../rows/RowArrow";
import { card, MapCard } from "../MapCard";

interface LandBriefCardProps {
  land: LandParcelRecord;
  buttons?: ButtonProps[] | false;
  onPress: () => void;
  onClose: () => void;
}

/** The card of the land that was picked on a map. */
export function LandBriefCard({ land, onPress, ...frame }: LandBriefCardProps) {
  return (
    <MapCard {...frame}>
      <Press
        label={`查看地块 ${land.land_parcel_name ?? ""}`.trim()}
        readsTexts
        onPress={() => onPress()}
        style={card.summary}
      >
        <View style={card.texts}>
          <Text size="lead" bold numberOfLines={2} style={card.title}>
            {land.land_parcel_name}
          </Text>
          <View style={[card.line, styles.facts]}>
            <View style={card.shrinking}>
              <LandFacts land={land} />
            </View>
            <RowArrow />
          </View>
        </View>
      </Press>
    </MapCard>
  );
}

const styles = StyleSheet.create({ facts: { justifyContent: "space-between" } });
