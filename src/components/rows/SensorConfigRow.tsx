import { COLLECTION_SENSOR, CONTROL_SENSOR, SWITCH_STATUS_CODE } from "@/common/constants/devices";
import type { SensorConfigRecord } from "@/records";
import { Picture } from "../base/Picture";
import { Switch } from "../choices/Switch";
import { DetailRow, type RowActions } from "./DetailRow";
import { sensorSummary } from "./sensorSummary";

interface SensorConfigRowProps extends RowActions {
  info: SensorConfigRecord;
  /** The caller sends the command; the switch follows the `control_status` that comes of it, or returns on `false`. */
  onSwitch: (on: boolean) => unknown;
  switchDisabled?: boolean;
}

const { OPEN, OPENING, CLOSING } = SWITCH_STATUS_CODE;

/** One function of a node with its set-up; an output also has its switch. */
export function SensorConfigRow({ info, onSwitch, switchDisabled, ...actions }: SensorConfigRowProps) {
  const { config_name, sensor_type, control_status: status } = info;
  return (
    <DetailRow
      picture={<Picture name={sensor_type === COLLECTION_SENSOR ? "IconCollection" : "IconControl"} size={28} />}
      title={config_name}
      detail={sensorSummary(info)}
      control={
        sensor_type === CONTROL_SENSOR && (
          <Switch
            label={`${config_name}开关`}
            checked={status === OPEN || status === OPENING}
            loading={status === OPENING || status === CLOSING}
            disabled={switchDisabled}
            onSwitch={onSwitch}
          />
        )
      }
      {...actions}
    />
  );
}
