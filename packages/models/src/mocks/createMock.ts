/** A factory of plain records. The copy is one level deep: what the defaults nest is shared by all of them. */
export const createMock =
  <Model extends object>(defaults: Model) =>
  (overrides?: Partial<Model>): Model => ({ ...defaults, ...overrides });
