import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';

/** The toolkit's text, able to cut a single line in its middle. */
export type PlainTextComponent = ComponentType<TextProps>;
