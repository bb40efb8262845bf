import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { InteractionSource } from '#/foundation/analytics';
import { Asset } from '#/foundation/assets';
import {
  AssetDownloadUrlQuery as QueryChatAssetDownloadUrl,
  AudioFileDownloadUrlQuery as QueryLibraryAudioFileDownloadUrl,
} from './downloadUrls.generated';

const UnknownSize = -1;
const interactionSource = InteractionSource.AssetAction;

/** A remembered address comes first: even expired or offline, it still names the file on the device. */
async function findAddress<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  request: { query: TypedDocumentNode<Data, Variables>; variables: Variables },
  addressIn: (data: Data | null | undefined) => string | null | undefined,
  isRenewal: boolean,
) {
  const remembered = !isRenewal && addressIn(client.readQuery(request));
  return remembered || addressIn((await client.query({ ...request, fetchPolicy: 'network-only' })).data);
}

export class LibraryAsset extends Asset {
  constructor(
    id: string,
    private readonly client: ApolloClient,
  ) {
    super(id);
  }

  override async resolveUrl({ isRenewal = false } = {}) {
    const url = await findAddress(
      this.client,
      { query: QueryLibraryAudioFileDownloadUrl, variables: { audioId: this.id, interactionSource } },
      (data) => data?.audioFileDownloadUrl?.downloadLink,
      isRenewal,
    );
    if (!url) throw new Error('audioFileDownloadUrl query response is empty');
    return { url, sizeInBytes: UnknownSize };
  }
}

export class ChatAsset extends Asset {
  constructor(
    id: string,
    private readonly channelId: string,
    private readonly client: ApolloClient,
  ) {
    super(id);
  }

  override async resolveUrl({ isRenewal = false } = {}) {
    const variables = { chatAssetId: this.id, channelId: this.channelId, interactionSource };
    const url = await findAddress(
      this.client,
      { query: QueryChatAssetDownloadUrl, variables },
      (data) => data?.chatAssetDownloadUrl?.url,
      isRenewal,
    );
    if (!url) throw new Error('chatAssetDownloadUrl query response is empty');
    return { url, sizeInBytes: UnknownSize };
  }
}
