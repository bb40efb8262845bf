import { GenericStateView, NoConnection, palette } from '#/designsystem';

export function NoConnectionErrorView({ onPressRetry }: { onPressRetry(): unknown }) {
  return (
    <GenericStateView
      icon={{ Component: NoConnection, color: palette.neutral[500] }}
      title="Looks like you’re offline"
      subtitle="Please check your internet connection and try again"
      button={{ primary: { title: 'Reload', onPress: onPressRetry } }}
    />
  );
}
