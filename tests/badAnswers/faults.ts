/** What becomes of a good answer of the API. */
export interface Fault {
  name: string;
  /** The app can tell that the request has failed. The other faults look like a success with little in it. */
  isFailure?: true;
  spoil(answer: { data?: unknown }): { status?: number; contentType?: string; body?: string; json?: object };
}

const isComposite = (value: unknown): value is object => typeof value === "object" && value !== null;

const mapValues = (value: object, change: (item: unknown) => unknown) =>
  Array.isArray(value)
    ? value.map(change)
    : Object.fromEntries(Object.entries(value).map(([key, item]) => [key, change(item)]));

/** Lists and records stay at every depth, but hold no text and no number. */
const withoutValues = (value: unknown): unknown => (isComposite(value) ? mapValues(value, withoutValues) : null);

/** Every field of the outermost records is null, also one that held a list or a record. */
function withoutFields(value: unknown): unknown {
  if (!isComposite(value)) return null;
  return mapValues(value, Array.isArray(value) ? withoutFields : () => null);
}

const changingData = (name: string, change: (data: unknown) => unknown): Fault => ({
  name,
  spoil: (answer) => ({ json: { ...answer, data: change(answer.data) } }),
});

export const FAULTS: Fault[] = [
  {
    name: "a 502 page",
    isFailure: true,
    spoil: () => ({ status: 502, contentType: "text/html", body: "<html><h1>502 Bad Gateway</h1></html>" }),
  },
  changingData("data null", () => null),
  changingData("fields null", withoutFields),
  changingData("values null", withoutValues),
];
