import {
  AuthDecorator,
  NotCenterViewDecorator,
  placeholderPicture,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import { ReleaseWizardScreen } from './ReleaseWizardScreen';

export default {
  title: 'Domains/Distribution/Screens/ReleaseWizard',
  component: ReleaseWizardScreen,
  decorators: [NotCenterViewDecorator, AuthDecorator],
  args: { route: { params: { releaseId: '123' } }, auth: {} },
} satisfies Meta;

export const LoadingState: StoryObj = {
  args: {
    auth: {
      userProfile: {
        userId: '123',
        email: 'elena@example.com',
        name: 'Elena Marlowe',
        profilePicture72Url: placeholderPicture('elena'),
      },
      getAccessToken: () => new Promise(() => {}),
    },
  },
};
