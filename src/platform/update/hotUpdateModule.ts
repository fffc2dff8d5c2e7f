import { requireOptionalNativeModule } from "expo";
import type { HotUpdateModule } from "./types";

/** This repository holds no such native module: until a build brings one, phones get no script patches. */
export const hotUpdateModule = requireOptionalNativeModule<HotUpdateModule>("HotUpdate");
