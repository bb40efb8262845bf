import { Text } from 'react-native';
import type { PlainTextComponent } from './types';

export const PlainText: PlainTextComponent = Text;
