// @vitest-environment jsdom
import { act, cleanup, render, renderHook } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { ImageUploader } from "./ImageUploader";
import { useUploads } from "./useUploads";

const [A, B, C] = ["https://bucket/a.jpg", "http://127.0.0.1/oss/b.jpg", "https://bucket/c.jpg"];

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

test("a list that is loaded again, with another phone's picture, leaves the user's own in its slot", () => {
  const { result, rerender } = renderHook((saved: string[]) => useUploads(saved), { initialProps: [A] });
  const show = (...uris: string[]) => act(() => result.current.field.onChange(uris.map((uri) => ({ uri }))));
  show(A);
  show(A, "file:///photo.jpg");
  rerender([A, B]);
  expect(result.current.field.initList).toEqual([A]);
});

test("a picture that was saved unheard and then taken out stays out, and another phone's stays", () => {
  const { result, rerender } = renderHook((saved: string[]) => useUploads(saved), { initialProps: [A] });
  const show = (...uris: string[]) => act(() => result.current.field.onChange(uris.map((uri) => ({ uri }))));
  const save = (newest: string[]) => {
    let saved: string[] = [];
    act(() => {
      saved = result.current.over(newest);
    });
    return saved;
  };
  show(A, B);
  expect(save([A])).toEqual([A, B]);
  rerender([A, B]);
  show(A);
  expect(result.current.field.initList).toEqual([A]);
  expect(save([A, B, C])).toEqual([A, C]);
});
