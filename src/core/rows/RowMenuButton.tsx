/*
 * Draws a row's menu button; the title goes into the label alone, so that a screen reader can tell
 * the buttons of different rows apart.
 */
import { MeatballsFilled, palette } from '#/designsystem';
import { IconPressContainer } from './IconPressContainer';

export const RowMenuButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <IconPressContainer
    accessibilityLabel={`More actions for ${title}`}
    defaultColor="transparent"
    onPress={() => onPress()}
  >
    <MeatballsFilled size={20} color={palette.neutral[50]} />
  </IconPressContainer>
);
