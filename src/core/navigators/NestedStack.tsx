import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderScreens, type ScreenEntry } from '#/foundation/navigation';
import { clearOfSides } from './clearOfSides';
import { commonScreenOptions } from './commonScreenOptions';

const Stack = createNativeStackNavigator();

/** The screens of one modal. The first is where it opens. */
export const NestedStack = ({ screens }: { screens: readonly ScreenEntry[] }) => (
  <Stack.Navigator screenOptions={commonScreenOptions} screenLayout={clearOfSides}>
    {renderScreens(Stack, screens)}
  </Stack.Navigator>
);
