/*
 * Draws one person as a touchable row: an avatar beside a title and an optional subtitle.
 */
import { Avatar, palette, TouchableBackgroundColor } from '#/designsystem';
import { rowStyles, RowTexts } from './RowTexts';

type Props = {
  title: string;
  subtitle?: string | null;
  avatarUrl?: string | null;
  /**
   * Left out, the row shows no colour when pressed and the press does nothing, though the row
   * looks the same at rest.
   */
  onPress?: () => unknown;
  onPressDisabled?: boolean;
};

export function PeopleRowItem({ title, subtitle, avatarUrl, onPress, onPressDisabled }: Props) {
  return (
    <TouchableBackgroundColor
      disabled={onPressDisabled}
      onPress={() => onPress?.()}
      pressedColor={onPress ? palette.neutral[800] : 'transparent'}
      style={rowStyles.row}
    >
      <Avatar key={avatarUrl} name={title} avatarUrl={avatarUrl} size={36} isRound />
      <RowTexts title={title} subtitle={subtitle} />
    </TouchableBackgroundColor>
  );
}
