import { Loading } from '#/designsystem';
import type { ScreenProps } from '#/foundation/navigation';
import { PreviewABPlayerView } from '../comparison/PreviewABPlayerView';
import { PreviewPreparingView } from './PreviewPreparingView';
import { useMasterPreviewABScreen } from './useMasterPreviewABScreen';

function MasterPreviewABTemplate(state: ReturnType<typeof useMasterPreviewABScreen>) {
  if (state.face === 'comparing') return <PreviewABPlayerView data={state.data} />;
  if (state.face === 'loading') return <Loading />;
  return <PreviewPreparingView {...state} />;
}

function PreviewOfItem({ params }: Pick<ScreenProps<'MasterPreviewAB'>['route'], 'params'>) {
  return <MasterPreviewABTemplate {...useMasterPreviewABScreen(params)} />;
}

/** The open screen can be sent to another item, as when an upload's preview opens by itself. It then begins anew. */
export const MasterPreviewABScreen = ({ route: { params } }: ScreenProps<'MasterPreviewAB'>) => (
  <PreviewOfItem key={params.assetId} params={params} />
);
