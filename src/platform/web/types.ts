import type { Ref } from "react";

type Json = string | number | boolean | null | readonly Json[] | { readonly [key: string]: Json | undefined };

/** How the app speaks to a loaded page of its own. */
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
  /** One of the app's own pages, with which it speaks. In a browser no other may read what the app's origin stores. */
  own?: boolean;
  onLoad: () => void;
  /** More of the page has come. A browser does not tell. */
  onProgress: () => void;
  onFailure: () => void;
  onMessage?: (text: string) => void;
  ref?: Ref<WebPageHandle>;
}
