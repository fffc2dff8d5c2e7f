const files = new Map<string, Blob>();

/** Gives a file a local path: an address that still opens with the file's name after its "#". */
export function keepFile(content: Blob, name: string): string {
  const path = `${URL.createObjectURL(content)}#/${name.replaceAll("/", "_")}`;
  files.set(path, content);
  return path;
}

/** A picked file as the body of a request. */
export function contentOf(path: string): Blob {
  const content = files.get(path);
  if (!content) throw new Error("文件不存在，请重新选择");
  return content;
}

/** Frees one picked file, or all of them. */
export function cleanTempFile(path?: string): void {
  for (const doomed of path ? [path] : [...files.keys()]) {
    if (files.delete(doomed)) URL.revokeObjectURL(doomed.slice(0, doomed.indexOf("#")));
  }
}
