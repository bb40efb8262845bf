import { useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { ColoredDisk, fadeIn, GenericStateView } from '#/designsystem';
import type { LibraryListContentType } from '../../place/contentTypes';
import { ColoredFolder, ColoredLibrary } from './illustrations';

const Looks = {
  Album: { icon: { Component: ColoredDisk }, title: 'This Album is empty' },
  Folder: { icon: { Component: ColoredFolder }, title: 'This folder is empty' },
  Root: { icon: { Component: ColoredLibrary }, title: 'Your library is empty' },
};

const Settling = {
  transitionProperty: 'height',
  transitionDuration: 50,
  transitionTimingFunction: 'ease-in-out',
} as const;

export function EmptyState({
  contentType,
  height,
}: {
  contentType: LibraryListContentType;
  height?: number;
}) {
  const windowHeight = useWindowDimensions().height;
  return (
    <Animated.View style={[{ height: height || windowHeight }, Settling, fadeIn(50)]}>
      <GenericStateView {...Looks[contentType]} subtitle="Upload a track to create on the go." />
    </Animated.View>
  );
}
