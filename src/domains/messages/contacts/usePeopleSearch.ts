/*
 * Binds the search text hook to a 400 ms typing pause, passing any starting text through.
 */
import { useSearchText } from '#/core/search/useSearchText';

const TypingPauseMs = 400;

export const usePeopleSearch = (defaultValue?: string) => useSearchText(TypingPauseMs, defaultValue);
