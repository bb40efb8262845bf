/*
 * Lists the comments on one track, using the same channel content as a normal conversation but
 * without its player and contact info. The asset is put into context so that the pieces inside can
 * tell that they are in its viewer.
 */
import { GenericErrorView } from '#/designsystem';
import { ViewedAssetContext } from '../annotations/ViewedAssetContext';
import { MessagesChannelContent } from '../channel/MessagesChannelContent';
import type { Channel } from '../client/types';
import type { ViewedAsset } from '../openChannel';
import { EmptyLoadingStateComponent } from './EmptyLoadingStateComponent';
import { useAssetAnnotations } from './useAssetAnnotations';

/**
 * These two stand outside the component because they are passed as component types. Created
 * inline, they would be new types on each render and would be remounted.
 */
const StillLoading = () => <EmptyLoadingStateComponent isLoading />;
const NoComments = () => <EmptyLoadingStateComponent isLoading={false} />;

export function AssetMessagesList({ channel, asset }: { channel: Channel; asset: ViewedAsset }) {
  const { isLoading, hasError, messages } = useAssetAnnotations(asset.id, channel);
  // Set only when a search fails before any has finished; a later failure leaves the list on
  // screen.
  if (hasError) return <GenericErrorView />;
  return (
    <ViewedAssetContext value={asset}>
      <MessagesChannelContent
        messages={messages}
        shouldHidePlayer
        shouldHideNewContactInfo
        EmptyStateIndicator={isLoading ? StillLoading : NoComments}
      />
    </ViewedAssetContext>
  );
}
