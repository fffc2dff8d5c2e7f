// The app's sources against the demo service's routes: a request behind a rare press is walked by no other test.
import ts from "typescript";
import { expect, test } from "vitest";
import { segmentsOf } from "../../../demo/paths";
import * as apiModules from "../../../demo/routes";
import { appSources } from "../../../tests/support/sources";
import { sharePages } from "./endpoints/backOffice";
import { type Endpoint, Services } from "./Services";

const METHODS = ["GET", "POST", "PUT", "PATCH", "DELETE"];
const ANY_ID = "?";

/** What a call says of its request. A name that is kept in a table or handed on says neither. */
interface Asked {
  methods: string[];
  /** The segments that follow the endpoint's own path; absent where the call doesn't spell them out. */
  ids?: string[];
}

type Use = Asked & { file: string; endpoint: Endpoint };

const isEndpoint = (word: string): word is Endpoint => Object.hasOwn(Services, word) && !(word in sharePages);

/** The texts that an expression can be; none where they can't be read from it. */
function textsOf(node: ts.Node | undefined): string[] {
  if (node && ts.isConditionalExpression(node)) return [...textsOf(node.whenTrue), ...textsOf(node.whenFalse)];
  return node && ts.isLiteralExpression(node) ? [node.text] : [];
}

function idsOf(parts: ts.Node | undefined): Asked["ids"] {
  if (!parts) return [];
  if (!ts.isObjectLiteralExpression(parts) || parts.properties.some(ts.isSpreadAssignment)) return undefined;
  const path = parts.properties.find((property) => property.name?.getText() === "path");
  if (!path) return [];
  if (!ts.isPropertyAssignment(path) || !ts.isArrayLiteralExpression(path.initializer)) return undefined;
  const { elements } = path.initializer;
  return elements.some(ts.isSpreadElement) ? undefined : elements.map((element) => textsOf(element)[0] ?? ANY_ID);
}

function usesIn({ file, text }: { file: string; text: string }): Use[] {
  const uses: Use[] = [];
  function visit(node: ts.Node, asked: Asked) {
    if (ts.isStringLiteral(node) && isEndpoint(node.text)) uses.push({ file, endpoint: node.text, ...asked });

    const [method, , parts] = ts.isCallExpression(node) ? node.arguments : [];
    const methods = textsOf(method).filter((word) => METHODS.includes(word));
    node.forEachChild((child) => visit(child, methods.length > 0 ? { methods, ids: idsOf(parts) } : asked));
  }
  visit(ts.createSourceFile(file, text, ts.ScriptTarget.Latest, true), { methods: METHODS });
  return uses;
}

const routes = Object.values(apiModules).flatMap((module) => module.map(({ text }) => segmentsOf(text)));

function isServed({ endpoint, methods, ids }: Use): boolean {
  const [, ...own] = segmentsOf(new URL(Services[endpoint]).pathname.replace(/^\/v1/, ""));
  const takesIds = (rest: string[]) =>
    !ids ||
    (rest.length === ids.length &&
      rest.every((part, at) => part.startsWith(":") || [part, ANY_ID].includes(`${ids[at]}`)));
  return routes.some(
    ([method = "", ...path]) =>
      methods.includes(method.trim()) && own.every((part, at) => part === path[at]) && takesIds(path.slice(own.length)),
  );
}

test("the demo service serves every endpoint that the app names, with its method and its ids", () => {
  const uses = appSources()
    .filter(({ text }) => text.split('"').some(isEndpoint))
    .flatMap(usesIn);

  expect(uses).toContainEqual(expect.objectContaining({ endpoint: "logout", methods: ["PUT"], ids: [] }));
  expect(uses.filter((use) => !isServed(use))).toEqual([]);
});
