/*
 * Joins the store of a processing job to its template; the route's `id` is the job's id.
 */
import type { ScreenProps } from '#/foundation/navigation';
import { StudioProcessingJobScreenTemplate } from './StudioProcessingJobScreenTemplate';
import { useStudioProcessingJobScreenStore } from './useStudioProcessingJobScreenStore';

export function StudioProcessingJobScreen({ route }: ScreenProps<'StudioProcessingJob'>) {
  const store = useStudioProcessingJobScreenStore({ jobId: route.params.id });
  return <StudioProcessingJobScreenTemplate store={store} />;
}
