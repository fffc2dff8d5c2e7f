import { reportToOutbox } from "./outbox";

type OpenOutcome = "opened" | "reported" | "failed";

const outcomeOf = (code?: number): OpenOutcome => (code === 200 ? "reported" : "failed");

/** Opens a web address in a new tab; any other scheme goes to the outbox. */
export async function openUrl(url: string): Promise<OpenOutcome> {
  if (!/^https?:\/\//i.test(url)) return outcomeOf(await reportToOutbox("open_url", { url }));
  window.open(url, "_blank", "noopener");
  return "opened";
}

/** A page cannot open the browser's settings. */
export async function openAppSettings(): Promise<OpenOutcome> {
  return outcomeOf(await reportToOutbox("settings_page", {}));
}
