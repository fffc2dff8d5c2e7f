import type { FormFieldRecord } from "@/records/form";
import { AnimatedInput } from "./AnimatedInput";
import { Block } from "./Block";

interface FormParserProps {
  form: readonly FormFieldRecord[];
  /** Gets a new list in which the edited field holds the typed text. Check it with `validateForm` before saving. */
  onChange: (form: FormFieldRecord[]) => void;
}

/** Renders a form that the server describes. A field's default text is only shown: it is no value until edited. */
export function FormParser({ form, onChange }: FormParserProps) {
  const edit = (edited: number, value: string) =>
    onChange(form.map((field, index) => (index === edited ? { ...field, value } : field)));

  return form.map(
    (field, index) =>
      field?.component === "input" && (
        // biome-ignore lint/suspicious/noArrayIndexKey: fields have no id, may share a name, and never move
        <FormInputItem key={index} field={field} onChange={(value) => edit(index, value)} />
      ),
  );
}

function FormInputItem({ field, onChange }: { field: FormFieldRecord; onChange: (value: string) => void }) {
  const { name, required, property, unit, value } = field;
  return (
    <Block title={name} titleTip={required ? undefined : "(可选)"}>
      <AnimatedInput
        label={name}
        placeholder={property?.placeholder || undefined}
        value={String(value ?? property?.defaultValue ?? "")}
        keyboardType={property?.contentType === "number" ? "numeric" : "default"}
        right={unit}
        onChangeText={onChange}
      />
    </Block>
  );
}
