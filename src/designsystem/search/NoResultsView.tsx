import { useKeyboardValuesFromStore, useKeyboardVisibleFromStore } from '../keyboard';
import { SearchOutlined } from '../icons';
import { useBreakpoint } from '../layout';
import { GenericStateView } from '../stateViews';
import { palette, spacing } from '../tokens';

const Magnifier = { Component: SearchOutlined, color: palette.neutral[500] };

export function NoResultsView({ height }: { height?: number }) {
  const { isKeyboardVisible } = useKeyboardVisibleFromStore();
  const { isKeyboardWillShow } = useKeyboardValuesFromStore();
  const { dynamicStyles } = useBreakpoint();
  const hasRoomForIcon = dynamicStyles({
    default: true,
    landscape: { lg: !isKeyboardVisible && !isKeyboardWillShow },
  });

  return (
    <GenericStateView
      icon={hasRoomForIcon ? Magnifier : undefined}
      title="No matching results"
      subtitle="Try another search"
      containerStyles={{ height, marginBottom: 0 }}
      headerStyles={{ marginBottom: spacing.jb }}
    />
  );
}
