type Without<Sign extends string, Text> = Text extends `${infer Head}${Sign}${infer Tail}`
  ? `${Head}${Without<Sign, Tail>}`
  : Text;

/** A table of the tracking plan. Each name is its text without blanks and hyphens. */
export const planTable = <const Text extends string>(...texts: Text[]) =>
  Object.fromEntries(texts.map((text) => [text.replace(/[ -]/g, ''), text])) as {
    readonly [Each in Text as Without<'-', Without<' ', Each>> & string]: Each;
  };

export type TextOf<Table> = Table[keyof Table];
