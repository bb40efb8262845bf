/*
 * Turns a failure into a state view, choosing between an error and an offline message by whether
 * the internet can be reached. The retry action becomes the primary button in either case.
 */
import { useIsInternetReachable } from '#/platform/network';
import { NoConnection, WarningOutlined } from '../icons';
import { palette } from '../tokens';
import { GenericStateView, type GenericStateAction } from './GenericStateView';

type Props = {
  /** Without it there is no button at all. */
  onPressRetry?: () => unknown;
  title?: string;
  subtitle?: string;
  /**
   * Gives the icon the warning colour instead of the danger one; it has no effect while offline.
   */
  isWarning?: boolean;
  secondaryButton?: GenericStateAction;
};

const Offline = {
  icon: { Component: NoConnection, color: palette.neutral[500] },
  title: 'Looks like you’re offline',
  subtitle: 'Please check your internet connection and try again',
};

export const NoConnectionErrorView = ({ onPressRetry }: Pick<Props, 'onPressRetry'>) => (
  <GenericStateView {...Offline} button={{ primary: { title: 'Reload', onPress: onPressRetry } }} />
);

/** The application's one error state. Without internet it says that instead, whatever the caller's texts. */
export function GenericErrorView({ onPressRetry, title, subtitle, isWarning, secondaryButton }: Props) {
  // Only a definite `false` counts as offline. With `null` the caller's error is shown.
  const isOffline = useIsInternetReachable() === false;
  // Built before the choice, so the secondary button is offered offline as well.
  const button = {
    primary: { title: isOffline ? 'Reload' : 'Retry', onPress: onPressRetry },
    secondary: secondaryButton,
  };

  return isOffline ? (
    <GenericStateView {...Offline} button={button} />
  ) : (
    <GenericStateView
      icon={{ Component: WarningOutlined, color: isWarning ? palette.warning[300] : palette.danger[300] }}
      title={title ?? 'Something went wrong'}
      subtitle={subtitle ?? 'An error occurred but we’re working on it.'}
      button={button}
    />
  );
}
