import { GenericErrorView, Loading, OsKeyboardAvoidingView } from '#/designsystem';
import { settled } from '#/foundation/async';

type Props = { hasFailed: boolean; refetch: () => Promise<unknown> };

/** Stands for a list whose search has no answer. A failed search is repeated only on "Retry", or with a new text. */
export function UnansweredSearch({ hasFailed, refetch }: Props) {
  // A second failure comes back as the query's error.
  if (hasFailed) return <GenericErrorView onPressRetry={() => settled(refetch())} />;
  return (
    <OsKeyboardAvoidingView>
      <Loading />
    </OsKeyboardAvoidingView>
  );
}
