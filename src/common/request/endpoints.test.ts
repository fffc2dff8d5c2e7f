// The app's sources against the demo service's routes: a request behind a rare press is walked by no other test.
import ts from "typescript";
import { expect, test } from "vitest";
import { segmentsOf } from "../../../demo/paths";
import * as apiModules from "../../../demo/routes";
import { appSources } from "../../../tests/support/sources";
import { type Endpoint, endpoints, Services } from "./Services";

const ANY_ID = "?";

interface Use {
  file: string;
  endpoint: Endpoint;
  /** The segments that follow the endpoint's own path; absent where the call doesn't spell them out. */
  ids?: string[];
}

const isEndpoint = (word: string): word is Endpoint =>
  Object.hasOwn(endpoints, word) && typeof endpoints[word as Endpoint] === "object";

function idsOf(parts: ts.Node | undefined): Use["ids"] {
  if (!parts) return [];
  if (!ts.isObjectLiteralExpression(parts) || parts.properties.some(ts.isSpreadAssignment)) return undefined;
  const path = parts.properties.find((property) => property.name?.getText() === "path");
  if (!path) return [];
  if (!ts.isPropertyAssignment(path) || !ts.isArrayLiteralExpression(path.initializer)) return undefined;
  const { elements } = path.initializer;
  const textOf = (element: ts.Node) => (ts.isLiteralExpression(element) ? element.text : ANY_ID);
  return elements.some(ts.isSpreadElement) ? undefined : elements.map(textOf);
}

function usesIn({ file, text }: { file: string; text: string }): Use[] {
  const uses: Use[] = [];
  function visit(node: ts.Node, ids: Use["ids"]) {
    if (ts.isStringLiteral(node) && isEndpoint(node.text)) uses.push({ file, endpoint: node.text, ids });
    const asks = ts.isCallExpression(node) && /^(request|requestSignedOut|get)$/.test(node.expression.getText());
    node.forEachChild((child) => visit(child, asks ? idsOf(node.arguments[1]) : ids));
  }
  visit(ts.createSourceFile(file, text, ts.ScriptTarget.Latest, true), undefined);
  return uses;
}

const routes = Object.values(apiModules).flatMap((module) => module.map(({ text }) => segmentsOf(text)));

function isServed({ endpoint, ids }: Use): boolean {
  const [, ...own] = segmentsOf(new URL(Services[endpoint]).pathname.replace(/^\/v1/, ""));
  const takesIds = (rest: string[]) =>
    !ids ||
    (rest.length === ids.length &&
      rest.every((part, at) => part.startsWith(":") || [part, ANY_ID].includes(`${ids[at]}`)));
  return routes.some(
    ([method = "", ...path]) =>
      method.trim() === endpoints[endpoint].method &&
      own.every((part, at) => part === path[at]) &&
      takesIds(path.slice(own.length)),
  );
}

test("the demo service serves every endpoint that the app names, with its method and its ids", () => {
  const uses = appSources()
    .filter(({ text }) => text.split('"').some(isEndpoint))
    .flatMap(usesIn);

  expect(uses).toContainEqual(expect.objectContaining({ endpoint: "logout", ids: [] }));
  expect(uses.filter((use) => !isServed(use))).toEqual([]);
});
