/*
 * Presents the offline message with a 'Reload' button through `GenericStateView`.
 */
import { NoConnection } from '../icons';
import { palette } from '../tokens';
import { GenericStateView, type GenericStateAction } from './GenericStateView';

type Props = { onPressRetry?: () => unknown; secondaryButton?: GenericStateAction };

/**
 * Without `onPressRetry` the primary action is incomplete, so no button shows, not even a given
 * `secondaryButton`.
 */
export function NoConnectionErrorView({ onPressRetry, secondaryButton }: Props) {
  return (
    <GenericStateView
      icon={{ Component: NoConnection, color: palette.neutral[500] }}
      title="Looks like you’re offline"
      subtitle="Please check your internet connection and try again"
      button={{ primary: { title: 'Reload', onPress: onPressRetry }, secondary: secondaryButton }}
    />
  );
}
