import { useState } from "react";
import { toast, useParams } from "@/common";
import { FormParser, NavButton, Page, validateForm } from "@/components";
import { askZ1FunctionName } from "../naming";
import { formOf, newZ1Function } from "../records";
import { handBack } from "./handBack";

/** The form that the catalogue gives the function of a Z1 unit. */
export function ZFeatureConfig() {
  const params = useParams("ZFeatureConfig");
  const subject = params.mode === "ADD" ? params.selSensor : params.initConfig;
  const title = (params.mode === "ALTER" && params.initConfig.config_name) || subject.sensor_name;
  const [form, setForm] = useState(() => formOf(subject));

  const named = (config_name: string) =>
    params.mode === "ADD"
      ? newZ1Function(params.selSensor, config_name, form)
      : { ...params.initConfig, config_name, form_design_list: form };

  const save = () => {
    const complaint = validateForm(form);
    if (complaint) return toast(complaint);
    askZ1FunctionName(subject, (name) => handBack("Z", params, named(name)));
  };

  return (
    <Page title={title} right={<NavButton label="保存" bold onPress={save} />} scroll>
      <FormParser form={form} onChange={setForm} />
    </Page>
  );
}
