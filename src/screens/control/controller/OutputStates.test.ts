import { expect, test } from "vitest";
import { OutputStates, type Status } from "./OutputStates";

const [OFF, ON, OPENING, CLOSING] = [0, 1, 2, 3];

/** Output 3, loaded in a state. Taps and loads stay open until the test ends them. */
function pump(open_status: Status) {
  const states = new OutputStates();
  states.beginLoad()([{ route: 3, open_status }]);
  const sent: number[] = [];
  let shown = open_status;
  states.subscribe(() => {
    shown = states.statusOf(3);
  });

  function tap() {
    let answer = (_taken: boolean) => {};
    const done = states.switch(3, (target) => {
      sent.push(target);
      return new Promise((resolve) => {
        answer = resolve;
      });
    });
    const end = (taken: boolean) => () => {
      answer(taken);
      return done;
    };
    return { taken: end(true), refused: end(false) };
  }

  function load() {
    const arrive = states.beginLoad();
    return (status: number) => arrive([{ route: 3, open_status: status }]);
  }

  return { states, sent, tap, load, push: (status: number) => states.settle("3", status), shown: () => shown };
}

test.each([
  { from: OFF, sends: ON, shows: OPENING },
  { from: ON, sends: OFF, shows: CLOSING },
  { from: undefined, sends: OFF, shows: CLOSING },
])("点一下发一条命令，连点不再发；被拒绝回到原样 %j", async ({ from, sends, shows }) => {
  const { tap, sent, shown } = pump(from);
  const first = tap();
  await tap().refused();
  expect([sent, shown()]).toEqual([[sends], shows]);

  await first.refused();
  expect(shown()).toBe(from);
  tap();
  expect(sent).toEqual([sends, sends]);
});

test("命令被接受还不算完：等设备回报，或者等下一次加载", async () => {
  const { tap, push, load, shown } = pump(OFF);
  await tap().taken();
  expect(shown()).toBe(OPENING);
  push(ON);
  expect(shown()).toBe(ON);

  await tap().taken();
  load()(ON);
  expect(shown()).toBe(ON);
});

test.each(["taken", "refused"] as const)("设备先回报，迟到的应答改不了它：%s", async (answer) => {
  const { tap, push, shown } = pump(OFF);
  const command = tap();
  push(ON);
  await command[answer]();
  expect(shown()).toBe(ON);
});

test("上一条命令超时，不影响正在进行的下一条，哪怕两条一模一样", async () => {
  const { tap, push, shown } = pump(OFF);
  const first = tap();
  push(OFF);
  const second = tap();
  await first.refused();
  expect(shown()).toBe(OPENING);
  await second.refused();
  expect(shown()).toBe(OFF);
});

test("加载期间的回报，比加载的结果新；后发的加载，比先发的新", () => {
  const { load, push, shown } = pump(OFF);
  const [older, old] = [load(), load()];
  push(ON);
  old(OFF);
  expect(shown()).toBe(ON);

  load()(CLOSING);
  older(OFF);
  expect(shown()).toBe(CLOSING);
});

test("加载期间点的开关保持忙碌；被拒绝后显示加载到的状态，而不是更早的", async () => {
  const { load, tap, shown } = pump(OFF);
  const arrive = load();
  const command = tap();
  arrive(ON);
  expect(shown()).toBe(OPENING);
  await command.refused();
  expect(shown()).toBe(ON);
});

test("没写明哪一路的回报，不算在 0 路头上", () => {
  const states = new OutputStates();
  states.beginLoad()([{ route: 0, open_status: ON }]);
  states.settle("", OFF);
  expect(states.statusOf(0)).toBe(ON);
});

test("第一次加载之前的回报也算数；页面带来的旧副本只补空缺；各路互不相干", () => {
  const states = new OutputStates();
  const arrive = states.beginLoad();
  const allOff = (...outputs: number[]) => outputs.map((route) => ({ route, open_status: OFF }));
  states.settle("1", ON);
  arrive(allOff(1, 2));
  void states.switch(2, () => new Promise(() => {}));
  states.assume(allOff(1, 2, 3));
  expect([1, 2, 3].map((output) => states.statusOf(output))).toEqual([ON, OPENING, OFF]);
});
