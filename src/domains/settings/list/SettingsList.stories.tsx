import type { ComponentProps } from 'react';
import { NotCenterViewDecorator, action, type Meta, type StoryObj } from '#/devtools/storyKit';
import { SettingsList } from './SettingsList';

type Props = ComponentProps<typeof SettingsList>;

const Portrait =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 72 72"><path fill="#a467f1" d="M0 0h72v72H0z"/><g fill="#f0e2ff"><circle cx="36" cy="28" r="13"/><circle cx="36" cy="72" r="26"/></g></svg>';

const withEmailOnly = { userId: 'fake-it', email: 'fake.user@example.com' };
const userProfile = {
  ...withEmailOnly,
  name: 'Fake User',
  profilePicture72Url: `data:image/svg+xml;base64,${btoa(Portrait)}`,
};

export default {
  title: 'Domains/Settings/Components/SettingsList',
  component: SettingsList,
  decorators: [NotCenterViewDecorator],
  args: {
    userProfile,
    handlers: {
      isLoggingOut: false,
      handleSignOut: async () => action('On signout')(),
      handleAccountSettings: action('On account settings'),
      handlePrivacy: action('On privacy'),
      handleTermsOfService: action('On TOS'),
      handleHelp: action('On help'),
      handleSubscriptions: action('On subscriptions'),
      handleRedirectToSettings: async () => action('On redirect to settings')(),
      handleOpenDeleteAccountBottomSheet: action('On delete account'),
    },
    appVersion: '0.0.1-test',
    isDevBuild: false,
  },
} satisfies Meta<Props>;

export const Default: StoryObj<Props> = { args: { userProfile, isDevBuild: false } };

export const NoAvatar: StoryObj<Props> = {
  args: {
    userProfile: {
      userId: 'fake-it',
      email: 'fake.user.with.a.very.very.long.e-mail@mail.example',
      name: 'Fake User With a Very Very Very Very Very Long Name',
    },
  },
};

export const EmailOnly: StoryObj<Props> = { args: { userProfile: withEmailOnly } };
export const DevBuild: StoryObj<Props> = { args: { isDevBuild: true } };
