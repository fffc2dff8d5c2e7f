import type { MapFeature, MapFeatures } from "../types";

/** What turns one collection into the next. Nothing when a key is double: then only the whole collection is safe. */
export function difference(last: MapFeatures, next: MapFeatures): { remove: string[]; add: MapFeature[] } | undefined {
  const [before, after] = [byKey(last), byKey(next)];
  if (before.size < last.features.length || after.size < next.features.length) return undefined;
  return {
    remove: [...before.keys()].filter((key) => !after.has(key)),
    // Adding a feature replaces the one with its key.
    add: next.features.filter((feature) => before.get(feature.properties.key) !== feature),
  };
}

const byKey = ({ features }: MapFeatures) => new Map(features.map((feature) => [feature.properties.key, feature]));
