/** One field of a form that the server describes in `form_design_list`. */
export interface FormFieldRecord {
  /** Only "input" is rendered. */
  component?: string;
  name: string;
  /** 1 required, 0 optional. */
  required?: number;
  validation?: { reg?: string | null } | null;
  property?: { placeholder?: string; defaultValue?: string | number | null; contentType?: string } | null;
  unit?: string | null;
  value?: string | number | null;
}
