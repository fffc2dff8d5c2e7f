import type { DownloadProgress } from "@/records";
import { untilSilent } from "./timeLimit";

/**
 * Reads a file into a browser's memory: null when the server refuses it. It throws when the transfer breaks
 * or falls silent. `contentLength` is -1 when the server does not tell it.
 */
export function fetchFile(url: string, onProgress: (progress: DownloadProgress) => void) {
  return untilSilent(async (signal, heard) => {
    const { status, headers, body } = await fetch(url, { signal });
    if (status !== 200 || !body) return null;

    // A compressed answer announces its length on the wire, which is not the file's.
    const contentLength = headers.has("content-encoding") ? -1 : Number(headers.get("content-length") ?? -1);
    const reader = body.getReader();
    const parts: BlobPart[] = [];
    let bytesWritten = 0;
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      heard();
      parts.push(part.value);
      bytesWritten += part.value.length;
      onProgress({ bytesWritten, contentLength });
    }
    return { file: new Blob(parts), contentLength };
  });
}
