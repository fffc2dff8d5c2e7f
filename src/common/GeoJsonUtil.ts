export interface Feature<Geometry, Properties> {
  type: "Feature";
  geometry: Geometry;
  properties: Properties;
}

export interface FeatureCollection<Item> {
  type: "FeatureCollection";
  features: Item[];
}

/** Builders of the GeoJSON records that map layers draw. */
export const GeoJsonUtil = {
  makeFeatureCollection: <Item>(features: Item[] = []): FeatureCollection<Item> => ({
    type: "FeatureCollection",
    features,
  }),
  makeFeature: <Geometry, Properties>(geometry: Geometry, properties: Properties): Feature<Geometry, Properties> => ({
    type: "Feature",
    geometry,
    properties,
  }),
};
