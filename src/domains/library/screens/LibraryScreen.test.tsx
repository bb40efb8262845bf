import { screen } from '@testing-library/react-native';
import { renderWithService } from '#/testing/renderWithService';
import { LibraryScreen } from './LibraryScreen';

test("shows the user's tracks", async () => {
  await renderWithService(<LibraryScreen />);
  expect(await screen.findByText('Track 01')).toBeOnTheScreen();
});
