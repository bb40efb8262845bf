// The package brings its own browser version, which does nothing.
import { hide, preventAutoHideAsync } from 'expo-splash-screen';

export const splashScreen = { hold: () => void preventAutoHideAsync(), hide };
