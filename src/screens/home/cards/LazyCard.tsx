import type { ComponentType } from "react";
import { useScript } from "@/common";
import { useAwaited } from "@/components";
import { CardBody } from "./CardBody";
import { HomeCardFrame } from "./HomeCardFrame";

/** Brings a card's component with an `import()`. */
export type CardScript<Props> = () => Promise<ComponentType<Props>>;

const fetched = new Map<unknown, unknown>();

interface LazyCardProps<Props> {
  title: string;
  script: CardScript<Props>;
  card: Props;
  /** The room that it keeps for the card. */
  height: number;
  /** The card may need more room, so what lies below waits for it. */
  grows?: boolean;
}

/** A card whose code is fetched when a board first shows it, so that the browser starts without it. */
export function LazyCard<Props extends object>({ title, script, card, height, grows = false }: LazyCardProps<Props>) {
  const fetchCard = async () => {
    const component = await script();
    fetched.set(script, component);
    return component;
  };
  const known = fetched.get(script) as ComponentType<Props> | undefined;
  const { script: Card, failed, retry } = useScript(title, fetchCard, known);
  useAwaited(grows && !Card && !failed);
  if (Card) return <Card {...card} />;

  const load = { loading: !failed, error: failed ? "加载失败" : undefined, reload: async () => retry() };
  return (
    <HomeCardFrame title={title}>
      <CardBody load={load} coverHeight={height} />
    </HomeCardFrame>
  );
}
