export const generateId = (prefix: string, n: number) => `${prefix}-id-${10000 - n}`;
