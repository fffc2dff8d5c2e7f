import { describe } from "vitest";
import { describeScreens } from "./screens";
import { describePhone } from "./suite";

describe("from the first start on", () => describePhone("android"));
describe("screens", () => describeScreens("android"));
