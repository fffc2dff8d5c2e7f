import { settings } from "./settings";

interface Outbox {
  wechat_share: { title: string; description?: string; webpageUrl: string; thumbImageUrl?: string; scene: number };
  open_url: { url: string };
  /** A script patch comes with its install mode. */
  install_package: { path: string; mode?: number };
  wifi_provision: { ssid: string };
  settings_page: Record<string, never>;
}

/**
 * Tells the demo service what a phone would have done here. Answers the code that the service gives,
 * or nothing when this build has no outbox or cannot reach it.
 */
export async function reportToOutbox<K extends keyof Outbox>(kind: K, body: Outbox[K]): Promise<number | undefined> {
  if (!settings.outbox) return undefined;
  try {
    const answer = await fetch(settings.outbox + kind, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify(body),
    });
    return ((await answer.json()) as { code?: number }).code;
  } catch {
    return undefined;
  }
}
