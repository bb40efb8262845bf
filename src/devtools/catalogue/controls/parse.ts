import type { ControlSettings } from '../../storyKit/types';

/** Gives nothing for a text that is no such value, which then leaves the story as it is. */
export type Parse = (text: string, settings: ControlSettings) => { value: unknown } | undefined;

export const parseText: Parse = (value) => ({ value });

export const parseNumber: Parse = (text, { min = -Infinity, max = Infinity }) => {
  const value = text.trim() ? Number(text) : NaN;
  return Number.isFinite(value) && value >= min && value <= max ? { value } : undefined;
};

export const parseJson: Parse = (text) => {
  try {
    return { value: JSON.parse(text) as unknown };
  } catch {
    return undefined;
  }
};

export const parseColor: Parse = (value) =>
  /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.test(value) ? { value } : undefined;
