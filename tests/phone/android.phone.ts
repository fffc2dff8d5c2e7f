import { describePhone } from "./suite";

await describePhone("android");
