import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  Button,
  GenericErrorView,
  InfiniteProgressBar,
  isSmallScreen,
  ProgressBar,
  spacing,
  Text,
} from '#/designsystem';
import { PreparingPicture } from '#/core/components/PreparingPicture';
import { ModalPage } from '../ModalPage';

/** Below these heights the usual gaps, and then the picture, push the way out of the wait out of sight. */
const ShortWindow = 720;
const FlatWindow = 560;

type Props = {
  isError: boolean;
  errorSubtitle?: string;
  currentProgressStepName: string;
  /** From 0 to 1. */
  progress: number;
  handleOnPress?: () => unknown;
  isCancelButtonDisabled?: boolean;
};

const PreviewProgressBar = ({ progress }: { progress: number }) => (
  <View style={styles.bar}>
    {progress > 0 ? <ProgressBar progress={progress} /> : <InfiniteProgressBar />}
  </View>
);

export function PreviewPreparingView({
  isError,
  errorSubtitle,
  currentProgressStepName,
  progress,
  handleOnPress,
  isCancelButtonDisabled,
}: Props) {
  const { height } = useWindowDimensions();
  const isTight = isSmallScreen || height < ShortWindow;
  if (isError) return <GenericErrorView subtitle={errorSubtitle} />;
  return (
    <ModalPage contentStyle={[styles.page, isTight ? styles.tight : styles.airy]}>
      <Text role="heading" size="xl" style={styles.text}>
        Preparing master preview
      </Text>
      {height >= FlatWindow && <PreparingPicture size={isTight ? 220 : 260} />}
      <View style={styles.status}>
        <PreviewProgressBar progress={progress} />
        <Text size="lg" style={styles.text}>
          {currentProgressStepName}
        </Text>
        <Text contrast="low" style={styles.text}>
          Your master preview will be ready shortly and adjustments can be made to taste afterwards.
        </Text>
      </View>
      {handleOnPress && (
        <Button
          title="Cancel preview"
          size="sm"
          variant="subtle"
          isRounded
          isDisabled={isCancelButtonDisabled}
          onPress={handleOnPress}
        />
      )}
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  tight: { gap: spacing.sm, paddingTop: spacing.xs },
  airy: { gap: spacing.xxl, paddingBottom: spacing.xxl },
  status: { width: '100%', maxWidth: 320, gap: spacing.md },
  bar: { borderRadius: 2, overflow: 'hidden' },
  text: { textAlign: 'center' },
});
