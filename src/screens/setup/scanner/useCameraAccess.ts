import { useEffect, useState } from "react";
import { systemAlert, useNav } from "@/common";
import { askForCamera } from "@/components/media";

/** Starting a camera would make the screen stutter while it slides in. */
const SLIDE_IN_MS = 500;

/** Asks for the camera once the screen stands, and closes the screen when the user refuses it. */
export function useCameraAccess() {
  const { close } = useNav();
  const [access, setAccess] = useState<"asking" | "granted" | "unavailable">("asking");

  useEffect(() => {
    const timer = setTimeout(async () => {
      const answer = await askForCamera();
      if (answer === "refused") close();
      else if (answer === "blocked")
        systemAlert("提示", "应用摄像头权限已被系统禁用，需前往系统设置启用！", [
          { text: "确定", onPress: () => close() },
        ]);
      else setAccess(answer);
    }, SLIDE_IN_MS);
    return () => clearTimeout(timer);
  }, [close]);

  return { access, onFailure: () => setAccess("unavailable") };
}
