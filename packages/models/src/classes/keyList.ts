export type KeyList<Model> = readonly (keyof Model)[];

/** In the order of construction. A class that adds fields to a base lists those first, so its list is written out. */
export const keysOf = <Model extends object>(record: Model) =>
  Object.keys(record) as (keyof Model)[] as KeyList<Model>;
