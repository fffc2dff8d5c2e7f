import { counter, type Measure, onPhone, openAtRest, type Phone } from "./bench";
import { deviceButton, devicePageLoaded, leaveDevicePage } from "./devicePage";

const OPENINGS = 20;
/** The first openings fill caches and compile code. */
const WARM_UP = 5;

/** How many of the scripts' objects and functions are alive. Compiled code and what the engine keeps for it are neither. */
async function countObjects({ tools }: Phone) {
  const chunks: string[] = [];
  const take = ({ chunk }: { chunk: string }) => void chunks.push(chunk);
  tools.on("HeapProfiler.addHeapSnapshotChunk", take);
  await tools.send("HeapProfiler.takeHeapSnapshot");
  tools.off("HeapProfiler.addHeapSnapshotChunk", take);

  // One flat list of numbers, in which each node begins with its type.
  const { snapshot, nodes } = JSON.parse(chunks.join(""));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const counted = ["object", "closure"].map((type) => types[0].indexOf(type));
  return (nodes as number[]).filter((type, index) => index % fields.length === 0 && counted.includes(type)).length;
}

async function held(phone: Phone) {
  await phone.page.waitForTimeout(1000);
  await phone.tools.send("HeapProfiler.collectGarbage");
  return {
    elements: await counter(phone, "Nodes"),
    listeners: await counter(phone, "JSEventListeners"),
    objects: await countObjects(phone),
  };
}

async function openOften(phone: Phone) {
  const { page } = phone;
  await openAtRest(phone);
  const device = await deviceButton(page);
  const heldAfter = async (openings: number) => {
    for (let opening = 0; opening < openings; opening++) {
      await device.tap();
      await devicePageLoaded(page);
      await leaveDevicePage(page);
    }
    return held(phone);
  };
  return [await heldAfter(WARM_UP), await heldAfter(OPENINGS)] as const;
}

/** What stays behind when a device's page is opened and closed again and again. */
export const growth: Measure = async (browser) => {
  const [before, after] = await onPhone(browser, {}, openOften);
  return [
    `Growth over ${OPENINGS} openings of a device: ${after.objects - before.objects} objects of ${before.objects}, ` +
      `${after.elements - before.elements} elements, ${after.listeners - before.listeners} listeners (goal 0)`,
  ];
};
