import { describePhone } from "./suite";

await describePhone("ios");
