import type { Load } from "@/common/loading/useLoad";
import { useWhenLoaded } from "@/common/loading/useWhenLoaded";
import { chooseOne } from "@/common/overlays";
import { FilterBarItem } from "./FilterBarItem";

interface FilterChoiceProps<Value> {
  /** An option whose value is "" narrows nothing; beside it, any other shows as active. */
  options: readonly { title: string; value: Value }[];
  value: Value | undefined;
  /** Called for every confirmed choice, also for what was chosen already. */
  onChoose: (value: Value) => void;
  /** The title while `value` is none of the options. */
  placeholder?: string;
  arrowType?: "down" | "sort";
  /** What brings the options. Until it has succeeded, a press asks again and opens the wheel only then. */
  load?: Load;
}

/** An entry of a `FilterBar` that is titled with the chosen option and offers the others on a wheel. */
export function FilterChoice<Value>(props: FilterChoiceProps<Value>) {
  const { options, value, onChoose, placeholder = "请选择", arrowType, load } = props;
  const chosen = options.find((option) => option.value === value);
  const open = () =>
    chooseOne(
      options,
      (option) => option.title,
      chosen,
      (option) => onChoose(option.value),
    );
  const press = useWhenLoaded(load, open);

  const narrows = Boolean(chosen?.value) && options.some((option) => option.value === "");
  return <FilterBarItem title={chosen?.title ?? placeholder} active={narrows} arrowType={arrowType} onPress={press} />;
}
