/**
 * Cuts errors and extra information down to the fields named in two tables, and turns most values
 * into text. `tableOf` maps each name to itself, so a table serves both as a typed list of names
 * and as a quick lookup. Both filters write into a record supplied by `collect`, which hands back
 * what was written even if a value can't be read or converted.
 */
const tableOf = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Each in Name]: Each };

export const AllowedErrorFieldsEnum = tableOf(
  'code',
  'name',
  'message',
  'severity',
  'httpCode',
  'status',
  'url',
  'falcorPaths',
  'fallbackState',
  'line',
  'column',
  'sourceUrl',
  'detail',
  'stack',
);

export const AllowedExtraInfosFields = tableOf(
  'timeElapsed',
  'operationType',
  'operationName',
  'operationOwner',
  'clientIP',
  'details',
  'request',
  'response',
  'isSamplesMfe',
);

type Fields = Record<string, unknown>;

/**
 * `Object.hasOwn` keeps inherited names such as `constructor` from counting as allowed.
 */
const allowedKeys = (source: Fields, allowed: object) =>
  Object.keys(source).filter((key) => Object.hasOwn(allowed, key));

/**
 * If the third field holds a cyclic value, `JSON.stringify` throws: the first two fields stay, and
 * those after it are missing.
 */
function collect(fill: (record: Fields) => void) {
  const record: Fields = {};
  try {
    fill(record);
  } catch {
    // Half a record tells more than none, and a logger has nobody to complain to.
  }
  return record;
}

export function filterErrorFields(error: unknown): Fields {
  if (typeof error === 'string') return { message: error };
  const source = error as Fields;
  return collect((record) => {
    // The message of a native error isn't enumerable, so the loop below would miss it. As JSON it
    // gains quotes: `boom` becomes `"boom"`.
    if (source.message) record.message = JSON.stringify(source.message);
    for (const key of allowedKeys(source, AllowedErrorFieldsEnum)) {
      // `detail` isn't copied as a whole: its position fields are lifted to the top level of the
      // record.
      if (key !== 'detail') record[key] = JSON.stringify(source[key]);
      else Object.assign(record, placeOf(source.detail as Fields | undefined));
    }
  });
}

/**
 * Falsy values are left out: `{ line: 3, column: 0 }` gives only `line`, as the text `3`.
 */
const placeOf = (detail: Fields | undefined) =>
  Object.fromEntries(
    ['line', 'column', 'sourceUrl']
      .filter((key) => detail?.[key])
      .map((key) => [key, JSON.stringify(detail?.[key])]),
  );

export function filterUnallowedExtraInfosFields(extraInfos: unknown): Fields {
  const source = (extraInfos ?? {}) as Fields;
  return collect((record) => {
    for (const key of allowedKeys(source, AllowedExtraInfosFields)) {
      const value = source[key];
      // `timeElapsed` keeps its type and strings stay without added quotes, while `{ a: 1 }` under
      // `request` becomes the text `{"a":1}`.
      record[key] = key === 'timeElapsed' || typeof value === 'string' ? value : JSON.stringify(value);
    }
  });
}
