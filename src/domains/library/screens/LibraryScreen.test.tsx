/*
 * Renders the library screen in a real native stack and waits for 'Track 01', since the list
 * arrives asynchronously. The route has no params, so this also covers opening without a refresh
 * timestamp.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen } from '@testing-library/react-native';
import { renderWithService } from '#/testing/renderWithService';
import { LibraryScreen } from './LibraryScreen';

const Stack = createNativeStackNavigator();

test("shows the user's tracks", async () => {
  await renderWithService(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Library" component={LibraryScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(await screen.findByText('Track 01')).toBeOnTheScreen();
});
