import { useNavigation } from '@react-navigation/native';
import { ignoreSecondTap } from '#/designsystem';

/** Closes the modal stack around a screen. An answer that comes after the user has left closes nothing else. */
export function useCloseModal() {
  const modal = useNavigation().getParent();
  return () => {
    if (!modal?.isFocused()) return;
    ignoreSecondTap();
    modal.goBack();
  };
}
