/*
 * Draws an emoji at a fixed size whatever the device's font scale, with room above and below: a
 * height of 20 gives a line of 26.
 */
import { Text } from '#/designsystem';

export function ReactionWrapper({ icon, height }: { icon: string; height: number }) {
  return (
    <Text selectable={false} allowFontScaling={false} style={{ fontSize: height, lineHeight: height * 1.3 }}>
      {icon}
    </Text>
  );
}
