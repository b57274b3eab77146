export const bundle = 'world_map';

/** The place's size, and where its layers lie from its middle. */
const mapData = { map: { width: 2700, height: 1800 } };
export const jsons = { mapData };
