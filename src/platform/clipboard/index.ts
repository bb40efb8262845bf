import { setStringAsync } from 'expo-clipboard';

/** Answers whether the system took the text. */
export const copyToClipboard = (text: string) => setStringAsync(text).catch(() => false);
