/*
 * Shows spinners and progress bars at several sizes and fixed values, plus one bar driven by a
 * shared value that a button moves on.
 */
import { useSharedValue } from 'react-native-reanimated';
import { Button, InfiniteProgressBar, Loading, LoadingIndicator, palette, ProgressBar } from '#/designsystem';
import { Row, Stage } from '../Specimens';

export function LoadingSection() {
  // Advance steps it through 0.5, 0.75 and 1, then back to 0, since 1.25 % 1.25 is 0. A modulus of
  // 1 would never show the full bar.
  const sharedProgress = useSharedValue(0.25);
  return (
    <>
      <Row>
        {[16, 20, 30, 48].map((size) => (
          <LoadingIndicator key={size} size={size} />
        ))}
        {[0, 0.3, 0.75, 1].map((progress) => (
          <LoadingIndicator key={progress} progress={progress} strokeColor={palette.primary[500]} />
        ))}
      </Row>
      <InfiniteProgressBar />
      <ProgressBar progress={0.6} />
      <ProgressBar sharedProgress={sharedProgress} />
      <Row>
        <Button
          size="sm"
          variant="ghost"
          title="Advance"
          onPress={() => sharedProgress.set((value) => (value + 0.25) % 1.25)}
        />
      </Row>
      <Row>
        <Stage height={140}>
          <Loading text="Connecting you with your channel..." />
        </Stage>
      </Row>
    </>
  );
}
