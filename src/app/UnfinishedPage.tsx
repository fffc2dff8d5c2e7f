import { useRoute } from "@react-navigation/native";
import type { RouteName } from "@/common/navigation";
import { Button } from "@/components/buttons/Button";
import { NoticePage } from "./NoticePage";
import { waysOn } from "./unfinished";

/** Stands in for the routes listed in `unfinished.ts`. */
export function UnfinishedPage() {
  const { name, params } = useRoute();
  const wayOn: { title: string; go(params?: object): void } | undefined = waysOn[name as RouteName];
  return (
    <NoticePage icon="EmptyNoFarm" mainTip="此功能尚未完成" subTip="我们还在耕耘，请在以后的版本中再来看看">
      {wayOn && <Button title={wayOn.title} onPress={() => wayOn.go(params)} />}
    </NoticePage>
  );
}
