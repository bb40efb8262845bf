/*
 * A pressable that dims while held. Callers may replace its role, but not its dimming.
 */
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export function CardPressable({ style, ...rest }: PressableProps & { style?: StyleProp<ViewStyle> }) {
  return <Pressable role="button" {...rest} style={({ pressed }) => [style, pressed && { opacity: 0.7 }]} />;
}
