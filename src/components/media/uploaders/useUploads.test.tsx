// @vitest-environment jsdom
import { act, cleanup, render, renderHook } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { ImageUploader } from "./ImageUploader";
import { useUploads } from "./useUploads";

const [A, B] = ["https://bucket/a.jpg", "http://127.0.0.1/oss/b.jpg"];

afterEach(cleanup);

test.each([
  { uris: [A, undefined, B], addresses: [A, B], ended: true },
  { uris: [undefined, ""], addresses: [], ended: true },
  { uris: [A, "blob:http://127.0.0.1/1"], addresses: [A], ended: false },
  { uris: ["file:///photo.jpg", B], addresses: [B], ended: false },
  { uris: ["/var/mobile/video.mov"], addresses: [], ended: false },
])("a field that holds $uris: ended is $ended", ({ uris, ...known }) => {
  const { result } = renderHook(() => useUploads([B]));
  act(() => result.current.field.onChange(uris.map((uri) => ({ uri }))));
  expect(result.current).toMatchObject(known);
});

function Form({ saved }: { saved: string[] }) {
  const pictures = useUploads([...saved]);
  return (
    <>
      <ImageUploader {...pictures.field} />
      <output>{pictures.addresses.join()}</output>
    </>
  );
}

test("pictures that are loaded after the form has opened are saved again untouched", () => {
  const { rerender, container } = render(<Form saved={[]} />);
  rerender(<Form saved={[A, B]} />);
  expect(container.querySelector("output")?.textContent).toBe(`${A},${B}`);
});
