import { useEffect } from 'react';
import { playerReset } from '#/core/player';
import { AddOutlined, Button } from '#/designsystem';

export function BottomABPlayerButton({ onPress }: { onPress: () => unknown }) {
  // With nothing in the library, whatever the main player still holds is gone.
  useEffect(() => void playerReset(), []);
  return (
    <Button
      title="Upload your own track"
      isRounded
      icon={{ Element: AddOutlined, position: 'left', size: 30 }}
      onPress={onPress}
    />
  );
}
