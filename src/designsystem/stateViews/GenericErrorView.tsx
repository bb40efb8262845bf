import { useIsInternetReachable } from '#/platform/network';
import { WarningOutlined } from '../icons';
import { palette } from '../tokens';
import { GenericStateView, type GenericStateAction } from './GenericStateView';
import { NoConnectionErrorView } from './NoConnectionErrorView';

type Props = {
  /** Without it there is no button at all. */
  onPressRetry?: () => unknown;
  title?: string;
  subtitle?: string;
  isWarning?: boolean;
  secondaryButton?: GenericStateAction;
};

/** The application's one error state. Without internet it says that instead, whatever the caller's texts. */
export function GenericErrorView({ onPressRetry, title, subtitle, isWarning, secondaryButton }: Props) {
  const isOffline = useIsInternetReachable() === false;
  if (isOffline)
    return <NoConnectionErrorView onPressRetry={onPressRetry} secondaryButton={secondaryButton} />;

  return (
    <GenericStateView
      icon={{ Component: WarningOutlined, color: isWarning ? palette.warning[300] : palette.danger[300] }}
      title={title ?? 'Something went wrong'}
      subtitle={subtitle ?? 'An error occurred but we’re working on it.'}
      button={{ primary: { title: 'Retry', onPress: onPressRetry }, secondary: secondaryButton }}
    />
  );
}
