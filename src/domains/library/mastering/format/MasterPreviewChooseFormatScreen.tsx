import type { ScreenProps } from '#/foundation/navigation';
import { ChooseFormatView } from './ChooseFormatView';
import { useChooseFormatScreen } from './useChooseFormatScreen';

export function MasterPreviewChooseFormatScreen({ route }: ScreenProps<'MasterPreviewChooseFormat'>) {
  return <ChooseFormatView {...useChooseFormatScreen(route.params)} />;
}
