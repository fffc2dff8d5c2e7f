import { useParams } from "@/common";
import { FixedTheme } from "@/components";
import { AroundForm, AverageForm, LimitsForm } from "./forms";

const FORMS = { 1: LimitsForm, 2: AroundForm, 3: AverageForm };

/** One threshold of one data type: limits, or a difference to reference devices or to the device's own average. */
export function WarningValSetting() {
  const { form_type } = useParams("WarningValSetting");
  const Form = (form_type && FORMS[form_type]) || LimitsForm;
  return (
    <FixedTheme mode="light">
      <Form />
    </FixedTheme>
  );
}
