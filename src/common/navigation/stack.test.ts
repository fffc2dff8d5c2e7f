import { expect, test } from "vitest";
import * as stack from "./stack";
import type { RouteEntries } from "./table";

const load = async () => ({});

const table: RouteEntries = {
  TabHome: { load, kind: "tab" },
  Discovery: { load, kind: "tab" },
  HardwareTest: { load, kind: "tab" },
  Alert: { load, kind: "overlay", id: "each" },
  Device: { load, id: (params: { id?: string }) => params.id },
  Settings: { load },
  SignIn: { load },
};

/** "Device:7" is the route Device with the parameter id "7"; the text is also its key. */
function open(text: string): stack.OpenRoute {
  const [name = "", id] = text.split(":");
  const state = name === "Home" ? { index: 0, routes: [open("TabHome"), open("Discovery")] } : undefined;
  return { key: text, name, params: id ? { id } : undefined, state };
}

/** New screens are marked with "+", and the tabs show the selected one. */
function describe(route: stack.OpenRoute): string {
  const tab = route.state?.routes[route.state.index ?? 0];
  const values = Object.values(route.params ?? {}).map((value) => `:${value}`);
  return `${route.key.includes("#") ? "+" : ""}${route.name}${values.join("")}${tab ? `(${describe(tab)})` : ""}`;
}

const named = (name: string) => (route: stack.OpenRoute) => route.name === name;
const home = "Home(TabHome)";

// biome-ignore format: one case a line
const cases: [title: string, before: string, edit: stack.StackEdit, after: string | undefined][] = [
  ["an open screen is returned to", "Home Settings Device:7", stack.navigate("Settings"), `${home} Settings`],
  ["the same record takes new parameters", "Home Device:7 Settings", stack.navigate("Device", { id: 7, tab: 2 }), `${home} Device:7:2`],
  ["another record is another screen", "Home Device:7", stack.navigate("Device", { id: 8 }), `${home} Device:7 +Device:8`],
  ["alerts never merge", "Home Alert", stack.navigate("Alert"), `${home} Alert +Alert`],
  ["a tab closes everything above", "Home Settings Alert", stack.navigate("Discovery", { id: 3 }), "Home(Discovery:3)"],
  ["a tab that the user lacks is not opened", "Home Settings", stack.navigate("HardwareTest"), undefined],
  ["no tab opens while signed out", "SignIn", stack.navigate("TabHome"), undefined],
  ["a route of the other set is not opened", "Home", stack.navigate("Guide"), undefined],
  ["a notice leaves the overlays over its screen", "Home Device:7 Alert", stack.present("Device", { id: 7, tab: 2 }), `${home} Device:7:2 Alert`],
  ["a notice leaves the cards over its screen", "Home Device:7 Settings", stack.present("Device", { id: 7 }), `${home} Device:7 Settings +Device:7`],
  ["a notice of another record opens above all", "Home Device:7 Alert", stack.present("Device", { id: 8 }), `${home} Device:7 Alert +Device:8`],
  ["push opens a second screen", "Home Settings", stack.push("Settings"), `${home} Settings +Settings`],
  ["pop keeps the first screen", "Home Settings Alert", stack.pop(5), home],
  ["pop at the first screen changes nothing", "Home", stack.pop(), undefined],
  ["close leaves the screens above", "Home Settings Alert", stack.close(named("Settings")), `${home} Alert`],
  ["close never empties the stack", "SignIn", stack.close(named("SignIn")), undefined],
  ["the guide can be replaced", "Guide", stack.replace("SignIn"), "+SignIn"],
  ["the tabs cannot be replaced", "Home", stack.replace("Settings"), undefined],
  ["a screen replaces itself, not the top one", "Home Device:7 Alert", stack.replace("Settings", undefined, "Device:7"), `${home} +Settings Alert`],
  ["a flow returns to its opener", "Home Device:7 Settings Alert", stack.returnTo("Device", "Alert"), `${home} Device:7`],
  ["a flow without an opener goes back one", "Home Settings Alert", stack.returnTo("Device", "Alert"), `${home} Settings`],
  ["a flow that was left closes nothing", "Home Device:7 Settings", stack.returnTo("Device", "Alert"), undefined],
  ["parameters reach a covered tab", "Home Settings", stack.setParams(named("TabHome"), { id: 1 }), "Home(TabHome:1) Settings"],
  ["parameters reach the lower of two", "Home Device:7 Device:8", stack.setParams(named("Device"), { tab: 2 }), `${home} Device:7:2 Device:8`],
  ["a sign-out keeps only overlays", "Home Settings Alert", (routes) => stack.restart("Guide", routes, table), "+Guide Alert"],
];

test.each(cases)("%s", (_title, before, edit, after) => {
  expect(edit(before.split(" ").map(open), table)?.map(describe).join(" ")).toBe(after);
});
