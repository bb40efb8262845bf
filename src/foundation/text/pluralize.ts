type Words = { value: number; zero?: string; one: string; other: string };

export const pluralize = ({ value, zero, one, other }: Words) =>
  value === 0 && zero !== undefined ? zero : `${value} ${value === 1 ? one : other}`;
