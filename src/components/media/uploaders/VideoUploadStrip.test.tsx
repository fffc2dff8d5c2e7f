// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { ownAlerts } from "@/common/feedback";
import { VideoUploadStrip, type VideoUploadStripHandle } from "./VideoUploadStrip";

const upload = vi.hoisted(() => vi.fn());
vi.mock("@/common/media/objectStorage", () => ({ uploadToAliyunOSS: upload }));
vi.mock("@/common/media/picker", () => ({ openPicker: async () => ({ data: { path: "/films/a.mp4", size: 1 } }) }));

const press = (name: string) => act(async () => fireEvent.click(screen.getByRole("button", { name })));

afterEach(cleanup);

test("a video whose upload failed is sent again, and deleting it makes room for another", async () => {
  const url = "https://bucket/a.mp4";
  upload.mockResolvedValueOnce({ code: 500, msg: "上传失败" }).mockResolvedValueOnce({ code: 200, data: url });
  const ref = createRef<VideoUploadStripHandle>();
  render(<VideoUploadStrip ref={ref} />);

  await press("添加视频");
  expect(ref.current?.getVideo()).toMatchObject([{ url: "", progress: 0 }]);
  expect(screen.queryByRole("button", { name: "添加视频" })).toBeNull();

  await press("重试a.mp4");
  expect(ref.current?.getVideo()).toEqual([{ path: "/films/a.mp4", fileName: "a.mp4", url, progress: 1 }]);

  await press("删除a.mp4");
  const yes = ownAlerts.get()[0]?.buttons.find(({ text }) => text === "是");
  act(() => yes?.onPress?.());
  expect(ref.current?.getVideo()).toEqual([]);
  expect(screen.queryByRole("button", { name: "添加视频" })).not.toBeNull();
});
