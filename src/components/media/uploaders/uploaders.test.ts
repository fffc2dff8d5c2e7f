import { beforeEach, describe, expect, test } from "vitest";
import { shownToast } from "@/common/feedback";
import type { UploadResult, uploadToAliyunOSS } from "@/common/media/objectStorage";
import { ImageSlots } from "./ImageSlots";
import { VideoQueue } from "./VideoQueue";
import { VideoSlot } from "./VideoSlot";

/** Uploads that move and end when the test says so. */
const running = new Map<string, { report(percent: number): void; end(result: UploadResult): void }>();

const upload: typeof uploadToAliyunOSS = (path, onProgress) =>
  new Promise((end) =>
    running.set(path, { end, report: (currentSize) => onProgress?.({ currentSize, totalSize: 100 }) }),
  );

async function finish(path: string, succeeded = true) {
  running.get(path)?.end(succeeded ? { code: 200, data: `https://bucket/${path}` } : { code: -1, msg: "断网了" });
  running.delete(path);
  await Promise.resolve();
}

beforeEach(() => {
  running.clear();
  shownToast.set(undefined);
});

describe("picture slots", () => {
  const urisOf = (slots: ImageSlots) => slots.list.get().map(({ uri }) => uri);

  test("two uploads run side by side; the one that fails can be tried again", async () => {
    const slots = new ImageSlots(3, ["https://saved"], upload);
    slots.fill(1, "a");
    slots.fill(2, "b");
    running.get("a")?.report(20);
    running.get("b")?.report(70);
    expect(slots.progress.get()).toEqual({ 1: 20, 2: 70 });

    await finish("b");
    await finish("a", false);
    expect(shownToast.get()?.text).toBe("图片上传失败，请重新上传");
    expect(slots.list.get()).toEqual([
      { key: "img0", uri: "https://saved", uploaded: true, uploadFailed: false },
      { key: "img1", uri: "a", uploaded: false, uploadFailed: true },
      { key: "img2", uri: "https://bucket/b", picked: "b", uploaded: true, uploadFailed: false },
    ]);

    slots.fill(1, "a");
    await finish("a");
    expect(slots.list.get()[1]).toMatchObject({ uri: "https://bucket/a", uploaded: true, uploadFailed: false });
  });

  test("a saved entry that is no address counts as failed, so that its slot can be used again", () => {
    const [slot] = new ImageSlots(1, ["/sdcard/gone.jpg"], upload).list.get();
    expect(slot).toMatchObject({ uploaded: false, uploadFailed: true });
  });

  test.each([
    { handedBack: ["https://saved", "a"], uris: ["https://saved", undefined, "https://bucket/a"] },
    { handedBack: ["https://saved"], uris: ["https://saved", undefined, "https://bucket/a"] },
    { handedBack: ["https://other"], uris: ["https://other", undefined, undefined] },
  ])("an upload outlives the form's echo, but not other pictures: $handedBack", async ({ handedBack, uris }) => {
    const slots = new ImageSlots(3, ["https://saved"], upload);
    slots.fill(2, "a");
    slots.reset(3, handedBack);
    await finish("a");
    expect(urisOf(slots)).toEqual(uris);
  });
});

describe("videos", () => {
  const progressOf = (queue: VideoQueue) => queue.list.get().map(({ progress }) => progress);

  test("they go one after another in tenths, and count as done only with an address", async () => {
    const queue = new VideoQueue([], upload);
    queue.add({ path: "a", size: 6_291_456 });
    queue.add({ path: "big", size: 6_291_457 });
    queue.add({ path: "b", size: 1 });
    expect(shownToast.get()?.text).toBe("文件不能大于6M");
    expect([...running.keys()]).toEqual(["a"]);

    for (const percent of [5, 12, 18]) running.get("a")?.report(percent);
    expect(progressOf(queue)).toEqual([0.12, 0]);
    running.get("a")?.report(100);
    expect(progressOf(queue)[0]).toBeLessThan(1);

    await finish("a");
    expect(progressOf(queue)).toEqual([1, 0]);
    expect([...running.keys()]).toEqual(["b"]);
  });

  test("a failure stops the queue; the next video goes first and then takes the failed one along", async () => {
    const queue = new VideoQueue([], upload);
    queue.add({ path: "a", size: 1 });
    await finish("a", false);
    expect(shownToast.get()?.text).toBe("断网了");
    expect(running.size).toBe(0);

    queue.add({ path: "b", size: 1 });
    await finish("b");
    await finish("a");
    expect(queue.list.get().map(({ url }) => url)).toEqual(["https://bucket/a", "https://bucket/b"]);
  });
});

test("uploads that fail after the screen has gone change and show nothing", async () => {
  const [slots, queue] = [new ImageSlots(1, [], upload), new VideoQueue([], upload)];
  slots.fill(0, "a");
  queue.add({ path: "b", size: 1 });
  slots.shown = false;
  queue.shown = false;

  await finish("a", false);
  await finish("b", false);
  expect(slots.list.get()[0]?.uploadFailed).toBe(false);
  expect(shownToast.get()).toBeUndefined();
});

describe("the slot for one video", () => {
  test("6 MB pass; one byte more leaves the former video in its place", async () => {
    const slot = new VideoSlot(upload);
    slot.reset("https://saved");
    await slot.fill({ path: "big", size: 6291457 });
    expect([shownToast.get()?.text, slot.state.get().uri]).toEqual(["文件不能大于6M", "https://saved"]);

    slot.fill({ path: "a", size: 6291456 });
    running.get("a")?.report(40);
    expect(slot.state.get()).toEqual({ uri: "a", progress: 40 });
    await finish("a");
    expect(slot.state.get()).toEqual({ uri: "https://bucket/a" });
  });

  test("a failed video keeps its path for another try, whose end after leaving shows nothing", async () => {
    const slot = new VideoSlot(upload);
    slot.fill({ path: "a", size: 1 });
    await finish("a", false);
    expect([shownToast.get()?.text, slot.state.get()]).toEqual(["断网了", { uri: "a", uploadFailed: true }]);

    shownToast.set(undefined);
    slot.send("a");
    slot.shown = false;
    await finish("a", false);
    expect([shownToast.get(), slot.state.get()]).toEqual([undefined, { uri: "a", progress: 0 }]);
  });
});
