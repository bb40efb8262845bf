export const SampleUserId = '5f0c2b7e-8a41-4d36-9c15-7e3b6a90d2f4';
export const SampleCreationDate = '2017-11-22T23:49:58.198Z';
export const UsDollars = { currencyCode: 'USD', currencySymbol: '$' };

/** An amount with its twins, at two Canadian dollars to the US dollar. */
export const withTwins = <Field extends string>(field: Field, amount: number) =>
  ({ [field]: amount, [`${field}USD`]: amount, [`${field}CAD`]: amount * 2 }) as Record<
    `${Field}${'' | 'USD' | 'CAD'}`,
    number
  >;
