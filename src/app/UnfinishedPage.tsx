import { NoticePage } from "./NoticePage";

/** Stands in for the routes listed in `unfinished.ts`. */
export function UnfinishedPage() {
  return <NoticePage icon="EmptyNoFarm" mainTip="此功能尚未完成" subTip="我们还在耕耘，请在以后的版本中再来看看" />;
}
