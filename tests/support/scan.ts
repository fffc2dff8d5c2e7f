import type { Page } from "@playwright/test";
import sharp from "sharp";
import { QR_TEXTS, qrCode } from "../../demo/storage/drawing/qr";
import { button } from "./find";

/** Hands the open scanner a picture through its album button. */
export async function scanPicture(page: Page, buffer: Buffer) {
  const chooser = page.waitForEvent("filechooser");
  await button(page, "从相册选择").click();
  await (await chooser).setFiles({ name: "code.png", mimeType: "image/png", buffer });
}

export const qrPicture = (nameOrText: string) => sharp(Buffer.from(qrCode(QR_TEXTS.get(nameOrText) ?? nameOrText)));

/**
 * Lets the open scanner read one of the demo's QR pictures, such as "node" or "user", or a code of any other text.
 * For up to two seconds after a code the scanner drops the next: repeat a second scan with `expect(…).toPass()`.
 */
export async function scan(page: Page, nameOrText: string) {
  await scanPicture(page, await qrPicture(nameOrText).png().toBuffer());
}
