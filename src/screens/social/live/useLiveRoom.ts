import { useEffect, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { message, useAppEvent, useNextTries, useObservable } from "@/common";
import { settings } from "@/platform/settings";
import type { LiveRoomRecord } from "@/records";
import { LiveClock } from "./LiveClock";
import { RoomConnection } from "./RoomConnection";

/** Typed as a comment, it plays the test stream. */
const TEST_COMMAND = "tavro://test";

/** All that goes on in a live room while it is open: its connection, its clock, and the stream that is played. */
export function useLiveRoom(room: LiveRoomRecord, showDanmu: (text: string) => void) {
  const [connection] = useState(() => new RoomConnection(room.device_id, showDanmu));
  const [clock] = useState(() => new LiveClock(room));
  // The same address is loaded anew by the next `attempt`.
  const [stream, setStream] = useState({ address: room.camera1, attempt: 0 });
  // The last attempt that has failed, until one plays.
  const [failed, setFailed] = useState<number>();
  // The attempt that a ringing phone has stopped: no further try may sound into the call.
  const [silenced, setSilenced] = useState<number>();
  const isSilenced = silenced === stream.attempt;
  // The attempt whose live is over: a further try would take its last picture away.
  const [ended, setEnded] = useState<number>();
  const isOver = ended === stream.attempt;
  const camera = useRef(0);

  const reload = (address?: string) => address && setStream(({ attempt }) => ({ address, attempt: attempt + 1 }));
  const connectAgain = () => reload(stream.address);
  const tryAgain = () => isSilenced || isOver || connectAgain();
  /** A new stream has tries of its own, also when those of the last one are used up. */
  const play = (address?: string) => {
    if (address) setFailed(undefined);
    reload(address);
  };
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
    play(room.camera1);
    clock.setStart(start.start_time);
  });
  useAppEvent("live_stream_end", (end) => {
    if (!isThisDevice(end)) return;
    clock.end();
    setEnded(stream.attempt);
  });
  useAppEvent("connectionRestored", () => {
    connection.enter();
    tryAgain();
  });
  useNextTries(failed !== undefined, tryAgain);

  const player = {
    onReady() {
      setFailed(undefined);
      clock.onReadyToPlay();
    },
    onError(reason: unknown) {
      console.info("The live stream does not play.", reason);
      setFailed(stream.attempt);
    },
    onPaused: tryAgain,
    onSilenced: () => setSilenced(stream.attempt),
  };

  const switchCamera = () => {
    camera.current = 1 - camera.current;
    play([room.camera1, room.camera2][camera.current]);
    message("切换中，请稍后...");
  };

  const sendDanmu = (text: string) => {
    if (text === TEST_COMMAND) return void play(settings.liveTestStream);
    Keyboard.dismiss();
    return connection.sendDanmu(text, clock.videoTime());
  };

  // Before the first picture there is the poster, and the device may still be waking up.
  const playing = useObservable(clock.playing);
  const isStopped = isSilenced || (playing && failed === stream.attempt && !isOver);

  return { connection, clock, stream, player, playing, isStopped, connectAgain, switchCamera, sendDanmu };
}
