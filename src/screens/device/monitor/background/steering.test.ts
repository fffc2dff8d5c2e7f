import { expect, test } from "vitest";
import { panoramaSteering, photoSteering } from "./steering";

const at = (pageX: number, pageY = 0) => ({ pageX, pageY });

test("全景：一指转动，两指缩放，每次捏合重新量距离", () => {
  const calls: string[] = [];
  const steering = panoramaSteering((...call) => calls.push(call.join(" ")));

  steering.onTouchStart(at(100, 100));
  steering.onTouchMove([at(150, 100)]);
  steering.onTouchMove([at(200, 75)]);
  steering.onTouchMove([at(0), at(200)]);
  steering.onTouchMove([at(0), at(120)]);
  steering.onTouchEnd();
  steering.onTouchStart(at(0));
  steering.onTouchMove([at(0), at(50)]);
  steering.onTouchMove([at(0), at(130)]);

  expect(calls).toEqual(["beginDrag", "lookAt -12 0", "lookAt -24 6", "zoomto 8", "dragEnd", "beginDrag", "zoomto -9"]);
});

test("宽幅照片从中间开始，最多拉出边 50，松手弹回", () => {
  const moves: string[] = [];
  const steering = photoSteering(400, {
    jumpTo: (offset) => moves.push(`jump ${offset}`),
    springTo: (offset) => moves.push(`spring ${offset}`),
  });
  const drag = (from: number, to: number) => {
    steering.onTouchStart(at(from));
    steering.onTouchMove([at(to)]);
    steering.onTouchEnd();
  };

  drag(100, 130);
  drag(10, 380);
  drag(380, 370);
  drag(500, 80);

  expect(moves).toEqual(["jump -170", "jump 50", "spring 0", "jump -10", "jump -430", "spring -400"]);
});
