import { Image, type ImageContentFit } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSkeletonAnimatedStyles } from '#/core/rows';
import { palette } from '#/designsystem';
import { NoImageOutlined } from '../icons';
import { ReleaseStatusIcon, type ReleaseStates } from './ReleaseStatusIcon';
import { useImageHandlers } from './useImageHandlers';

type Props = ReleaseStates & {
  uri?: string | null;
  style?: { width?: number; height?: number; borderRadius?: number };
  contentFit?: ImageContentFit;
  hideReleaseStatusIcon?: boolean;
};

/** The key keeps the failure of one picture from sticking to the next. */
export const ReleaseImage = (props: Props) => <Cover key={props.uri} {...props} />;

function Cover({ uri, style, contentFit = 'contain', hideReleaseStatusIcon = true, ...states }: Props) {
  const { isLoading, isError, handleOnLoadStart, handleOnLoadEnd, handleOnError } = useImageHandlers();
  const hasPicture = !!uri && !isError;
  const { animatedStyles } = useSkeletonAnimatedStyles({ shouldBeAnimated: hasPicture && isLoading });
  const { releaseUIState = 'Released' } = states;
  return (
    <View>
      <Animated.View style={[styles.box, style, animatedStyles]}>
        {hasPicture ? (
          <Image
            accessibilityLabel=""
            source={{ uri }}
            recyclingKey={uri}
            contentFit={contentFit}
            onLoadStart={handleOnLoadStart}
            onLoadEnd={handleOnLoadEnd}
            onError={handleOnError}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <NoImageOutlined size={style?.width ? style.width / 3 : 30} color={palette.neutral[500]} />
        )}
      </Animated.View>
      <ReleaseStatusIcon
        {...states}
        shouldBeRendered={!hideReleaseStatusIcon && releaseUIState !== 'Released'}
        sizeRatio={hasPicture && !style?.width ? 1.5 : 1}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 80,
    height: 80,
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.neutral[800],
  },
});
