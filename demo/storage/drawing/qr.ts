import { encodeQR } from "qr";
import { rect, svg } from "./svg";

const label = (device_id: string, type: number) => JSON.stringify({ device_id, device_type: String(type) });

/** What the pictures under /oss/demo/qr/ say. Any other name there, such as "none", shows no code. */
export const QR_TEXTS = new Map([
  ["gateway-2", label("D049001", 4)],
  ["gateway-1", label("D049002", 4)],
  ["node", label("D059001", 5)],
  ["camera", label("D019001", 1)],
  ["z", label("D119001", 11)],
  ["video", label("D129001", 12)],
  ["user", 'kolmira://owner_info {"nick_name":"小农户","user_id":"42"}'],
  ["console", "tavro_ok"],
  ["console-old", "tavro_old"],
  ["text", "春种一粒粟，秋收万颗子"],
  ["lines", `澄垄田间监测仪\n${label("D019001", 1)}`],
  ["path", label("../../user/exit", 1)],
]);

/** The text of the picture of that name; "D010001" and its like show that device's label. */
export const qrTextOf = (name: string) =>
  /^D\d{6}$/.test(name) ? label(name, Number(name.slice(1, 3))) : QR_TEXTS.get(name);

const MODULE = 10;

export function qrCode(text: string) {
  const rows = encodeQR(text, "raw", { border: 4 });
  const side = rows.length * MODULE;
  const modules = rows.flatMap((row, y) =>
    row.map((dark, x) => (dark ? rect(x * MODULE, y * MODULE, MODULE, MODULE, "#000") : "")),
  );
  return svg(side, side, rect(0, 0, side, side, "#fff"), modules);
}
