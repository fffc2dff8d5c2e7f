import { useState } from "react";
import { mergeChanges } from "@/common/loading/mergeChanges";
import { isStored } from "./ImageSlots";

/**
 * What a form knows of one upload field that starts with the `saved` addresses. A file that is on its way, or has
 * failed, never gets into `addresses`: check `ended` before saving, or it is left out.
 */
export function useUploads(saved: readonly string[] = []) {
  const [reported, setReported] = useState<readonly string[]>();
  const uris = reported ?? saved;

  // Once the user has changed something, a list that is loaded again must not throw that out.
  const [from, setFrom] = useState(saved);
  const [sent, setSent] = useState<readonly string[]>();
  const isTouched = reported !== undefined && (sent !== undefined || String(reported) !== String(from));
  if (!isTouched && String(saved) !== String(from)) setFrom(saved);

  const addresses = uris.filter(isStored);

  return {
    /** The stored files, in the order of the field. */
    addresses,
    /** What is to be saved: the user's own changes over the newest list. */
    over(newest: readonly string[]): string[] {
      setSent(addresses);
      return [...mergeChanges(from, addresses, newest, sent)];
    },
    /** Every file has reached the storage. */
    ended: uris.every(isStored),
    /** The props of an `ImageUploader`. Any other field calls `onChange` with its files, local or stored. */
    field: {
      initList: from,
      onChange: (files: readonly { uri?: string }[]) => setReported(files.flatMap(({ uri }) => uri || [])),
    },
  };
}
