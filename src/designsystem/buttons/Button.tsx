/*
 * Draws a button whose colours and padding come from `buttonLooks` and whose content comes from
 * `ButtonTextWithIcon` or a spinner. Loading and being disabled both block presses, but whether
 * the background looks disabled is decided separately. Callers get the component wrapped in
 * `memoByValue`, not the plain one.
 */
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { memoByValue } from '../layout';
import { LoadingIndicator } from '../loading';
import { fontSpacing, hitSlopFor, spacing } from '../tokens';
import {
  getButtonColor,
  getButtonPaddingHorizontal,
  getButtonPaddingVertical,
  type ButtonSize,
} from './buttonLooks';
import { ButtonTextWithIcon, type ButtonContentProps } from './ButtonTextWithIcon';

export type ButtonProps = ButtonContentProps & {
  /**
   * Called without the press event, and its result is ignored.
   */
  onPress?: () => unknown;
  size?: ButtonSize;
  isRounded?: boolean;
  isLoading?: boolean;
  /** With it, the button keeps its variant's background while it loads or is disabled. */
  loadingIndicatorStrokeColor?: string;
  /**
   * Applied last, so it can override the padding, the radius and the background.
   */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

function PlainButton({
  title,
  onPress,
  variant = 'primary',
  size = 'md',
  isRounded,
  icon,
  isDisabled,
  isLoading = false,
  loadingIndicatorStrokeColor,
  titleStyle,
  style,
  accessibilityLabel,
  testID,
}: ButtonProps) {
  const isInert = isDisabled || isLoading;
  // The vertical padding also sets the touch area: `hitSlopFor` gets the height of a text line
  // plus this padding twice, so a change here moves both.
  const shape = {
    paddingVertical: getButtonPaddingVertical(size),
    paddingHorizontal: getButtonPaddingHorizontal({ title, size }),
    borderRadius: isRounded ? 100 : spacing.xxs,
  };
  // Affects the background only: a disabled button with a stroke colour still passes `isDisabled`
  // to its content.
  const looksDisabled = isInert && !loadingIndicatorStrokeColor;
  // A button keeps its name while the spinner stands in for the title.
  const nameWithoutText = title ? (isLoading ? title : undefined) : icon?.Element.displayName;

  // `accessibilityLabel` wins over the derived name. While the title is drawn, the derived name is
  // undefined and the text itself names the button.
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel ?? nameWithoutText}
      aria-busy={isLoading}
      testID={testID}
      disabled={isInert}
      hitSlop={hitSlopFor(fontSpacing.sm + 2 * shape.paddingVertical)}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        styles.button,
        shape,
        { backgroundColor: getButtonColor({ pressed, variant, isDisabled: looksDisabled }) },
        style,
      ]}
    >
      {isLoading ? (
        <LoadingIndicator size={spacing.lg} strokeColor={loadingIndicatorStrokeColor} />
      ) : (
        <ButtonTextWithIcon
          title={title}
          variant={variant}
          icon={icon}
          isDisabled={isInert}
          titleStyle={titleStyle}
        />
      )}
    </Pressable>
  );
}

export const Button = memoByValue(PlainButton);

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
