import { NoticePage } from "./NoticePage";

/** Stands in for every route without a `load`. */
export function UnfinishedPage() {
  return <NoticePage icon="EmptyNoFarm" mainTip="此功能尚未完成" subTip="我们还在耕耘，请在以后的版本中再来看看" />;
}
