import { useState } from "react";
import type { ResultRecord } from "@/records";
import { emit } from "../events";
import { toast } from "../feedback";
import { write } from "../request/write";
import { useLatest } from "../useLatest";
import { rowsOf } from "../utils/values";
import { mergeChanges } from "./mergeChanges";
import { useLoad } from "./useLoad";

const GONE = { code: 404, msg: "内容已不存在，可能已被删除" };

/** The fields that the user has touched, and the record in which they did so. */
interface Edits<Form> {
  from: Form;
  to: Partial<Form>;
  /** What the last save has sent over that record. Nobody knows whether it has arrived. */
  sent?: Form;
}

const pick = <Form extends object>(form: Form, fields: Partial<Form>) =>
  Object.fromEntries((Object.keys(fields) as (keyof Form)[]).map((field) => [field, form[field]])) as Partial<Form>;

/** What was chosen counts, also when it is the old value again. Of a list or a part only the differences do. */
function withEdits<Form extends object>(record: Form, { from, to, sent = from }: Edits<Form>): Form {
  const form = { ...record };
  for (const field of Object.keys(to) as (keyof Form)[]) {
    const value = to[field] as Form[keyof Form];
    const isPart = typeof value === "object" && value !== null;
    form[field] = isPart ? mergeChanges(from[field], value, record[field], sent[field]) : value;
  }
  return form;
}

/** What `formOf` makes of the record that an answer brings. */
export async function formOfAnswer<Data, Form>(
  asking: Promise<ResultRecord<Data>>,
  formOf: (data: Data) => Form,
): Promise<ResultRecord<Form>> {
  const answer = await asking;
  return { ...answer, data: answer.data ? formOf(answer.data) : undefined };
}

/** For a record that only a list brings: what `formOf` makes of the row with that id. */
export async function formOfRow<Row extends { id: string }, Form>(
  asking: Promise<ResultRecord<Row[]>>,
  id: string,
  formOf: (row: Row) => Form,
): Promise<ResultRecord<Form>> {
  const answer = await asking;
  // The server writes one id now as a number, now as a text.
  const row = rowsOf(answer.data).find((one) => String(one.id) === String(id));
  return answer.code === 200 && !row ? GONE : { ...answer, data: row && formOf(row) };
}

/**
 * The form of a record that is saved whole. Saved as it was opened, such a record would undo what other phones have
 * changed since, and start again what they have switched off. So the newest one is loaded at the opening, and once more
 * at the moment of saving, and the user's own changes are laid over it.
 *
 * `start` is shown until the record has come, which `fetchNewest` brings; a new one has none.
 */
export function useRecordForm<Form extends object>(
  start: Form,
  fetchNewest?: () => Promise<ResultRecord<Form>>,
  /** Hears of a failure at the opening in place of the toast. */
  onError?: (text: string) => void,
) {
  const tellFailure = (text: string) => {
    // Another phone has deleted it, and the list that has led here still shows it.
    if (text === GONE.msg) emit("writeFailed");
    (onError ?? toast)(text);
  };
  // Covered while it opens: what lies under the finger may change with the answer, such as a switch.
  const load = useLoad(async () => (await fetchNewest?.()) ?? GONE, {
    enabled: fetchNewest !== undefined,
    cover: true,
    onError: tellFailure,
  });
  const [edits, setEdits] = useState<Edits<Form>>({ from: start, to: {} });
  // On a weak line the first save may have the record before the opening has.
  const record = load.data ?? (edits.sent ? edits.from : start);
  const form = withEdits(record, edits);
  const latest = useLatest({ record, edits });

  return {
    form,
    load,
    isChanged: Object.keys(edits.to).length > 0,

    /** Sets some fields. The caller may have seen an older form, so of a list only its own changes are taken. */
    change(fields: Partial<Form>): void {
      const from = latest.current.record;
      setEdits((held) => {
        const changed = withEdits(withEdits(from, held), { from: form, to: fields });
        const to = pick(changed, { ...held.to, ...fields });
        return { from, to, sent: from === held.from ? held.sent : undefined };
      });
    },

    /** The form over the record of this moment, to be saved. Nothing when it can't be: the user has been told why. */
    async settle(complaintAbout: (form: Form) => string | undefined, tell = toast): Promise<Form | undefined> {
      const passed = (checked: Form) => {
        const complaint = complaintAbout(checked);
        tell(complaint);
        return complaint === undefined ? checked : undefined;
      };
      if (!fetchNewest || !passed(form)) return passed(form);

      // The first half of the save: when it is refused, all that is shown is in doubt.
      const answer = await write(fetchNewest(), { fallback: "加载失败" });
      if (!answer) return undefined;
      const { data } = answer;
      if (!data) return void toast(GONE.msg);
      load.update(() => data);
      const { edits } = latest.current;
      const settled = passed(withEdits(data, edits));
      if (settled) setEdits({ from: data, to: pick(settled, edits.to), sent: settled });
      return settled;
    },
  };
}
