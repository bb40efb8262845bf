/**
 * Joins texts with commas for the profile card, trimming each and dropping those that are missing
 * or blank.
 */
type MaybeText = string | null | undefined;

export const joinOccupations = (parts: readonly MaybeText[]) =>
  parts
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(', ');

/**
 * The city comes first; if both are missing the result is an empty string.
 */
export const getPlace = ({ city, country }: { city?: MaybeText; country?: MaybeText }) =>
  joinOccupations([city, country]);
