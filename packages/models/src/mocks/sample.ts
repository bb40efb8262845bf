import { mockBuilder } from './mockBuilder';

/** A builder with the values set. They go through its setters, which also refuse a stray field in a spread. */
export function sample<Model extends object>(record: Model, values: NoInfer<Partial<Model>>) {
  const builder = mockBuilder(record);
  for (const [field, value] of Object.entries(values))
    (Reflect.get(builder, `with${field}`) as (value: unknown) => void)(value);
  return builder;
}
