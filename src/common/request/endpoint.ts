export type Method = "GET" | "POST" | "PUT" | "PATCH" | "DELETE";

/** An endpoint's method and path. `Answer` is the type of its answer's `data`: nothing holds it at run time. */
export interface Definition<Answer = unknown> {
  method: Method;
  path: string;
  answer?: Answer;
}

const define =
  (method: Method) =>
  <Answer = unknown>(path: string): Definition<Answer> => ({ method, path });

export const get = define("GET");
export const post = define("POST");
export const put = define("PUT");
export const del = define("DELETE");
