import type { CDPSession } from "@playwright/test";

/** Nodes and edges are flat lists of numbers, so many for each as it has fields; each begins with its type. */
interface HeapSnapshot {
  snapshot: { meta: Record<`${"node" | "edge"}_fields`, string[]> & { node_types: [string[]] } };
  nodes: number[];
  edges: number[];
}

async function takeSnapshot(tools: CDPSession): Promise<HeapSnapshot> {
  const chunks: string[] = [];
  const take = ({ chunk }: { chunk: string }) => void chunks.push(chunk);
  tools.on("HeapProfiler.addHeapSnapshotChunk", take);
  await tools.send("HeapProfiler.takeHeapSnapshot");
  tools.off("HeapProfiler.addHeapSnapshotChunk", take);
  return JSON.parse(chunks.join(""));
}

/** How many objects and functions a page holds, without those that only compiled code holds, such as its literals. */
export async function countObjects(tools: CDPSession) {
  const { snapshot, nodes, edges } = await takeSnapshot(tools);
  const { node_fields, edge_fields, node_types } = snapshot.meta;
  const typeOf = (node: number) => node_types[0][nodes[node] ?? 0];

  const targets = new Map<number, number[]>();
  for (let node = 0, edge = 0; node < nodes.length; node += node_fields.length) {
    const length = nodes[node + node_fields.indexOf("edge_count")] ?? 0;
    const nextTarget = () => edges[edge++ * edge_fields.length + edge_fields.indexOf("to_node")] ?? 0;
    targets.set(node, Array.from({ length }, nextTarget));
  }

  const reached = new Set([0]);
  for (const node of reached) {
    for (const target of targets.get(node) ?? []) if (typeOf(target) !== "code") reached.add(target);
  }
  return [...reached].filter((node) => ["object", "closure"].includes(typeOf(node) ?? "")).length;
}
