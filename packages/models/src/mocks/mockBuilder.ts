type Setters<Model> = {
  [Field in keyof Model & string as `with${Capitalize<Field>}`]-?: (
    value: Model[Field],
  ) => MockBuilder<Model>;
};
type MockBuilder<Model> = Model & Setters<Model>;

const Prefix = 'with';

/** What every object inherits, such as `toString`, is no field. */
const hasField = (record: object, name: string) =>
  Object.hasOwn(record, name) || (name in record && !(name in Object.prototype));

function fieldFor(record: object, setterName: string) {
  const candidate = setterName.slice(Prefix.length);
  const field = hasField(record, candidate)
    ? candidate
    : candidate.replace(/^[A-Z]/, (letter) => letter.toLowerCase());
  if (hasField(record, field)) return field;
  // Callers compare what is thrown with this text, so it is no Error.
  throw `Property '${field}' doesn't exist for object ${record.constructor?.name || 'object'}`;
}

/** The record itself, not a copy, with a chaining `with<Field>` setter for each field that it carries. */
export function mockBuilder<Model extends object>(record: Model): MockBuilder<Model> {
  return new Proxy(record, {
    get(_, name, builder) {
      if (typeof name !== 'string' || !name.startsWith(Prefix) || hasField(record, name))
        return Reflect.get(record, name);
      const field = fieldFor(record, name);
      return (value: unknown) => {
        Reflect.set(record, field, value);
        return builder;
      };
    },
  }) as MockBuilder<Model>;
}
