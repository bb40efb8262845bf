/** Goes round, so that any whole number chooses something. */
export const pick = <T>(choices: T[], index: number) => choices[index % choices.length]!;
