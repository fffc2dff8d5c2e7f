// First, so that whatever measures the window gets the size of the phone frame.
import "@/platform/page";
import { registerRootComponent } from "expo";
import { App } from "@/app/App";
import { preparePlatform } from "@/app/startUp";

preparePlatform();
registerRootComponent(App);
