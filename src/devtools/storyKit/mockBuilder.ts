// Lays overrides over defaults, one level deep. The models' own `mockBuilder` is another thing: it has setters.
export { createMock as mockBuilder } from '@tavro/models';
