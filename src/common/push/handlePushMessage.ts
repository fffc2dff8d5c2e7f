import type { PushPayloadRecord } from "@/records";
import { NOTIFICATON_TYPE as Code } from "../constants/pushCodes";
import { emit } from "../events";
import { plainFieldsOf } from "../utils/values";
import { liveStreamOf } from "./liveStream";

const TEXTS = ["nick_name", "head_picture", "content", "parameter"];

/** Whatever came with a push as a payload. Rubbish is left out, and an empty payload means nothing. */
export function asPayload(value: unknown): PushPayloadRecord {
  const fields = Object.entries(plainFieldsOf(value));
  return Object.fromEntries(fields.map(([name, field]) => [name, TEXTS.includes(name) ? String(field) : field]));
}

/** Raises the app event that a payload stands for. Most codes have none. */
export function handlePushMessage(payload: PushPayloadRecord): void {
  const { device_id, node_id, gateway_id, status } = payload;
  switch (Number(payload.code)) {
    case Code.SENSOR_CONTROL_STATUS:
      emit("sensor_control_status_change", { node_id, gateway_id, status });
      break;
    case Code.SENSOR_CONFIG_STATUS:
      emit("sensor_config_status_change", { node_id, gateway_id, status });
      break;
    case Code.PRIVATE_LETTER:
      emit("newPrivateLetter", payload);
      break;
    case Code.LIVE_READY: {
      const stream = liveStreamOf(payload);
      if (stream) emit("live_stream_ready", stream.start);
      break;
    }
    case Code.LIVE_END:
      emit("live_stream_end", { device_id });
      break;
    case Code.C_CONTROL_STATUS:
      emit("c_control_callback", payload);
      break;
  }
}
