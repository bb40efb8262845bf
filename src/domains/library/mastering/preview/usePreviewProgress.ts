import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { usePreviewProgressText } from '../../previewProgress';
import { GetPreviewProgressDataQuery } from './preview.generated';

type Estimate = { creationTime?: string; estimatedTimeToCompletionInMS: number };

export function usePreviewProgress() {
  const client = useApolloClient();
  const [estimate, setEstimate] = useState<Estimate>({ estimatedTimeToCompletionInMS: 120_000 });
  const { progress, currentProgressStepName } = usePreviewProgressText({
    ...estimate,
    processingState: 'InProgress',
    processingStep: 'Preview',
  });

  async function calculatePreviewProgress({
    assetId,
    estimatedTimeToCompletionInMS,
  }: {
    assetId: string;
    estimatedTimeToCompletionInMS: number;
  }) {
    const { data } = await client.query({
      query: GetPreviewProgressDataQuery,
      variables: { assetId },
      fetchPolicy: 'network-only',
    });
    const creationTime = data?.assetStandardMasteringPreview?.creationTime;
    if (creationTime) setEstimate({ creationTime, estimatedTimeToCompletionInMS });
    else log.error('[getPreviewProgressData] no data', EventIds.CreatePreviewError, undefined, data);
  }

  return { calculatePreviewProgress, currentProgressStepName, progress: (progress ?? 0) / 100 };
}
