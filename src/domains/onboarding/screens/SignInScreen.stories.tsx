import { AuthDecorator, CenterViewDecorator, type Meta, type StoryFn } from '#/devtools/storyKit';
import { View } from 'react-native';
import { SignInScreen } from './SignInScreen';

export default {
  title: 'Domains/Onboarding/Screens/Signin',
  component: SignInScreen,
  // With the application's own session, "Log in" would sign somebody else in under the catalogue.
  decorators: [AuthDecorator, CenterViewDecorator],
} satisfies Meta;

const NoButton = () => null;

export const Default: StoryFn = () => (
  <View style={{ flex: 1, alignSelf: 'stretch' }}>
    <SignInScreen FloatingButton={NoButton} />
  </View>
);
