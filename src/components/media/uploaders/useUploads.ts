import { useState } from "react";
import { isStored } from "./ImageSlots";

/**
 * What a form knows of one upload field that starts with the `saved` addresses. A file that is on its way, or has
 * failed, never gets into `addresses`: check `ended` before saving, or it is left out.
 */
export function useUploads(saved: readonly string[] = []) {
  const [reported, setReported] = useState<readonly string[]>();
  const uris = reported ?? saved;

  return {
    /** The stored files, in the order of the field. */
    addresses: uris.filter(isStored),
    /** Every file has reached the storage. */
    ended: uris.every(isStored),
    /** The props of an `ImageUploader`. Any other field calls `onChange` with its files, local or stored. */
    field: {
      initList: saved,
      onChange: (files: readonly { uri?: string }[]) => setReported(files.flatMap(({ uri }) => uri || [])),
    },
  };
}
