// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import BarnNoDeviceEmpty from "./barn_no_device_empty.png";
import BarnNoDeviceEmptyDark from "./barn_no_device_empty_dark.png";
import CancelTaskEmpty from "./cancel_task_empty.png";
import CancelTaskEmptyDark from "./cancel_task_empty_dark.png";
import ChartNoData from "./chart_no_data.png";
import ChartNoDataDark from "./chart_no_data_dark.png";
import ChartNoData2 from "./chart_no_data2.png";
import ChartNoData2Dark from "./chart_no_data2_dark.png";
import EmptyNoFarm from "./empty_no_farm.png";
import EmptyNoFarmDark from "./empty_no_farm_dark.png";
import FinishedTaskEmpty from "./finished_task_empty.png";
import FinishedTaskEmptyDark from "./finished_task_empty_dark.png";
import PendingTaskEmpty from "./pending_task_empty.png";
import PendingTaskEmptyDark from "./pending_task_empty_dark.png";
import SearchNoResult from "./search_no_result.png";
import SearchNoResultDark from "./search_no_result_dark.png";
import TaskEmpty from "./task_empty.png";
import TaskEmptyDark from "./task_empty_dark.png";
import WarningEmpty from "./warning_empty.png";
import WarningEmptyDark from "./warning_empty_dark.png";

/**
 * Keys come in pairs, a plain one followed by the same name with `Dark` added, and that pairing
 * holds for the whole table. The suffix goes after any digit, so the partner of `ChartNoData2` is
 * `ChartNoData2Dark`. Code that picks a drawing by appending `Dark` depends on both halves, so
 * add, rename or remove them together. Because the keys feed `PictureKey`, dropping one turns
 * typed uses of it into compile errors.
 */
export const emptyStates = {
  ChartNoData,
  ChartNoDataDark,
  ChartNoData2,
  ChartNoData2Dark,
  SearchNoResult,
  SearchNoResultDark,
  WarningEmpty,
  WarningEmptyDark,
  EmptyNoFarm,
  EmptyNoFarmDark,
  TaskEmpty,
  TaskEmptyDark,
  PendingTaskEmpty,
  PendingTaskEmptyDark,
  FinishedTaskEmpty,
  FinishedTaskEmptyDark,
  CancelTaskEmpty,
  CancelTaskEmptyDark,
  BarnNoDeviceEmpty,
  BarnNoDeviceEmptyDark,
} as const;
