import { useWindowDimensions } from 'react-native';

/** The `numberOfLines` of a label that is written to fit one line: enlarged, it wraps rather than lose its end. */
export const useOneLine = () => (useWindowDimensions().fontScale > 1 ? undefined : 1);
