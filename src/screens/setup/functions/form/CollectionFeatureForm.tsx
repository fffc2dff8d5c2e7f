import { useState } from "react";
import { FormParser, validateForm } from "@/components";
import type { SensorConfigRecord } from "@/records";
import { collectionSettings, formOf } from "../records";
import { NodeFormPage } from "./NodeFormPage";
import { DurationRow, FeatureFormBlock } from "./rows";
import { formatInterval } from "./times";

interface CollectionFeatureFormProps {
  deviceType: number;
  /** The stored function, or the catalogue entry of a new one. */
  subject: Pick<SensorConfigRecord, "time_config" | "form_design_list">;
}

/** How often a sensor is read, and what its catalogue entry wants to know. */
export function CollectionFeatureForm({ deviceType, subject }: CollectionFeatureFormProps) {
  const [minutes, setMinutes] = useState(subject.time_config?.[0]?.interval_time ?? 0);
  const [form, setForm] = useState(() => formOf(subject));

  return (
    <NodeFormPage
      complaint={minutes ? validateForm(form) : "采集间隔不能为空!"}
      settings={collectionSettings(deviceType, minutes, form)}
    >
      <FeatureFormBlock>
        <DurationRow title="采集间隔时间" value={minutes} format={formatInterval} onChange={setMinutes} />
      </FeatureFormBlock>
      <FormParser form={form} onChange={setForm} />
    </NodeFormPage>
  );
}
