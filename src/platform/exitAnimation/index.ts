import { FadeOut } from 'react-native-reanimated';
import type { ExitAnimation } from './types';

export const fadeOutOnExit: ExitAnimation = FadeOut;
