import { useEffect, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { message, useAppEvent } from "@/common";
import { settings } from "@/platform/settings";
import type { LiveRoomRecord } from "@/records";
import { LiveClock } from "./LiveClock";
import { RoomConnection } from "./RoomConnection";
import { useStream } from "./useStream";

/** Typed as a comment, it plays the test stream. */
const TEST_COMMAND = "tavro://test";

/** All that goes on in a live room while it is open: its connection, its clock, and the stream that is played. */
export function useLiveRoom(room: LiveRoomRecord, showDanmu: (text: string) => void) {
  const [connection] = useState(() => new RoomConnection(room.device_id, showDanmu));
  const [clock] = useState(() => new LiveClock(room));
  const video = useStream(room.camera1, clock.onReadyToPlay);
  const camera = useRef(0);

  const isThisDevice = ({ device_id }: { device_id?: string | number }) => String(device_id) === String(room.device_id);

  useEffect(() => {
    connection.enter();
    clock.open();
    return () => {
      connection.leave();
      clock.stop();
    };
  }, [connection, clock]);

  useAppEvent("live_stream_ready", (start) => {
    if (!isThisDevice(start)) return;
    video.play(room.camera1);
    clock.setStart(start.start_time);
  });
  useAppEvent("live_stream_end", (end) => {
    if (!isThisDevice(end)) return;
    clock.end();
    video.end();
  });
  useAppEvent("connectionRestored", () => connection.enter());

  const switchCamera = () => {
    camera.current = 1 - camera.current;
    video.play([room.camera1, room.camera2][camera.current]);
    message("切换中，请稍后...");
  };

  const sendDanmu = (text: string) => {
    if (text === TEST_COMMAND) return void video.play(settings.liveTestStream);
    Keyboard.dismiss();
    return connection.sendDanmu(text, clock.videoTime());
  };

  return { connection, clock, video, switchCamera, sendDanmu };
}
