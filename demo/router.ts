import { segmentsOf } from "./paths";
import type { Route } from "./route";

interface Branch {
  fixed: Map<string, Branch>;
  parameter?: Branch;
  rest?: Branch;
  route?: Route;
}

const newBranch = (): Branch => ({ fixed: new Map() });

function grow(branch: Branch, segment: string): Branch {
  const kind = segment.startsWith(":") ? "parameter" : segment.startsWith("*") ? "rest" : undefined;
  const next = (kind ? branch[kind] : branch.fixed.get(segment)) ?? newBranch();
  if (kind) branch[kind] = next;
  else branch.fixed.set(segment, next);
  return next;
}

function walk(branch: Branch | undefined, [segment, ...others]: string[]): Route | undefined {
  if (!branch || segment === undefined) return branch?.route;
  const fixed = walk(branch.fixed.get(segment), others);
  if (fixed || segment === "") return fixed;
  return walk(branch.parameter, others) ?? branch.rest?.route;
}

function paramsOf(route: Route, segments: string[]) {
  const params: Record<string, string> = {};
  segmentsOf(route.text).forEach((name, index) => {
    if (!/^[:*]/.test(name)) return;
    const taken = segments.slice(index, name.startsWith("*") ? undefined : index + 1);
    params[name.slice(1)] = decodeURIComponent(taken.join("/"));
  });
  return params;
}

/** Finds the route of a request. Fixed segments win over parameters from left to right, whatever the order here. */
export class Router {
  private readonly root = newBranch();

  constructor(routes: readonly Route[]) {
    for (const route of routes) {
      const leaf = segmentsOf(route.text).reduce(grow, this.root);
      if (leaf.route) throw new Error(`two handlers for one path: ${leaf.route.text} and ${route.text}`);
      leaf.route = route;
    }
  }

  /** Throws a URIError for a parameter whose percent-encoding is broken. */
  find(method: string, path: string) {
    const segments = segmentsOf(`${method} ${path}`);
    const route = walk(this.root, segments);
    return route && { route, params: paramsOf(route, segments) };
  }
}
