import type { ReactNode } from "react";
import { toast, useLatest, useParams } from "@/common";
import { NavButton, Page } from "@/components";
import { askNodeFunctionName } from "../naming";
import { alteredFunction, newFunction, type Settings } from "../records";
import { handBack } from "./handBack";
import { useSensorEntry } from "./useSensorEntry";

interface NodeFormPageProps {
  /** What keeps the form from being saved. */
  complaint: string | undefined;
  settings: Settings;
  children: ReactNode;
}

/** What the forms of all node functions share: the title, and "确定" with its check, the name and the way back. */
export function NodeFormPage({ complaint, settings, children }: NodeFormPageProps) {
  const params = useParams("NodeFeatureConfig");
  const isNew = params.mode === "ADD";
  const { entry } = useSensorEntry(isNew ? undefined : { version: params.initConfig.sensor_version });
  const title = isNew
    ? params.selSensor.sensor_name
    : params.initConfig.config_name || entry?.sensor_name || params.initConfig.sensor_name;

  // A look-up may answer while the name is being typed, and change what the form shows.
  const submit = useLatest((name: string) => {
    if (complaint) return toast(complaint);
    return handBack(
      "Node",
      params,
      isNew ? newFunction(params.selSensor, name, settings) : alteredFunction(params.initConfig, entry, name, settings),
    );
  });
  const confirm = () => (complaint ? toast(complaint) : askNodeFunctionName(title, (name) => submit.current(name)));

  return (
    <Page title={title} right={<NavButton label="确定" bold onPress={confirm} />} scroll>
      {children}
    </Page>
  );
}
