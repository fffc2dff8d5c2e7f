import type { CDPSession } from "@playwright/test";

/** Nodes and edges are flat lists of numbers, so many for each as it has fields; each begins with its type. */
interface HeapSnapshot {
  snapshot: {
    meta: Record<`${"node" | "edge"}_fields`, string[]> & Record<`${"node" | "edge"}_types`, [string[]]>;
  };
  nodes: number[];
  edges: number[];
  strings: string[];
}

async function takeSnapshot(tools: CDPSession): Promise<HeapSnapshot> {
  const chunks: string[] = [];
  const take = ({ chunk }: { chunk: string }) => void chunks.push(chunk);
  tools.on("HeapProfiler.addHeapSnapshotChunk", take);
  await tools.send("HeapProfiler.takeHeapSnapshot");
  tools.off("HeapProfiler.addHeapSnapshotChunk", take);
  return JSON.parse(chunks.join(""));
}

/**
 * How many objects and functions, elements and listeners a page holds. What only compiled code holds is left out, such
 * as its literals, or the last closed page: of that one the engine now and then remembers the form of an event.
 */
export async function countHeld(tools: CDPSession) {
  const { snapshot, nodes, edges, strings } = await takeSnapshot(tools);
  const { node_fields, edge_fields, node_types, edge_types } = snapshot.meta;
  const typeOf = (node: number) => node_types[0][nodes[node] ?? 0] ?? "";
  const nameOf = (node: number) => strings[nodes[node + node_fields.indexOf("name")] ?? 0] ?? "";

  const targets = new Map<number, number[]>();
  for (let node = 0, edge = 0; node < nodes.length; node += node_fields.length) {
    const end = edge + (nodes[node + node_fields.indexOf("edge_count")] ?? 0) * edge_fields.length;
    const held: number[] = [];
    for (; edge < end; edge += edge_fields.length) {
      if (edge_types[0][edges[edge] ?? 0] !== "weak") held.push(edges[edge + edge_fields.indexOf("to_node")] ?? 0);
    }
    targets.set(node, held);
  }

  const reached = new Set([0]);
  for (const node of reached) {
    for (const target of targets.get(node) ?? []) if (typeOf(target) !== "code") reached.add(target);
  }
  const count = (isCounted: (node: number) => boolean) => [...reached].filter(isCounted).length;
  return {
    objects: count((node) => ["object", "closure"].includes(typeOf(node))),
    elements: count((node) => typeOf(node) === "native" && nameOf(node).startsWith("<")),
    listeners: count((node) => typeOf(node) === "native" && nameOf(node) === "EventListener"),
  };
}
