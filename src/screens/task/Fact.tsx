import { Text } from "@/components";

interface FactProps {
  name: string;
  value?: string | number | null;
  numberOfLines?: number;
}

/** One line of a card, such as "人员：小禾". Without a value the name stands alone. */
export function Fact({ name, value, numberOfLines }: FactProps) {
  return (
    <Text tone="textSub" numberOfLines={numberOfLines}>
      {name}：<Text>{value}</Text>
    </Text>
  );
}
