/*
 * Renders two tabs inside a navigation container and checks the width of one, without sending any
 * layout event.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { ScreenName } from '#/foundation/navigation';
import { ScreenWithTabs } from './ScreenWithTabs';

test('the tabs stand side by side before anything has been measured', () => {
  const tabs = [
    { name: ScreenName.MyReleases, title: 'My releases', Component: () => null },
    { name: ScreenName.ReleasesTrends, title: 'Trends', Component: () => null },
  ];
  render(
    <NavigationContainer>
      <ScreenWithTabs tabs={tabs} />
    </NavigationContainer>,
  );
  // Half the window for each of two tabs shows that a usable width is there from the first
  // drawing.
  expect(screen.getByRole('tab', { name: 'Trends' })).toHaveStyle({
    width: Dimensions.get('window').width / 2,
  });
});
