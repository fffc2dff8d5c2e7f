import type { Ref } from "react";

type Json = string | number | boolean | null | readonly Json[] | { readonly [key: string]: Json | undefined };

/** How the app speaks to a loaded page. */
export interface WebPageHandle {
  /** Posts a text to the page, which gets it as a "message" event; a page of another origin than the first gets nothing. */
  post(text: string): void;
  /** Calls a global function of the page. A browser can do that only to a page of the app's own origin. */
  call(name: string, ...values: Json[]): void;
}

export interface WebFrameProps {
  /** An http or https address, or a whole document. */
  source: { uri: string } | { html: string };
  label: string;
  onLoad: () => void;
  /** More of the page has come. A browser does not tell. */
  onProgress: () => void;
  onFailure: () => void;
  onMessage?: (text: string) => void;
  ref?: Ref<WebPageHandle>;
}
