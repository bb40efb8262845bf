import { StyleSheet, View } from 'react-native';
import { PauseFilled } from '#/core/player';
import {
  ClockOutlined,
  getTransparentColor,
  InfoFilled,
  palette,
  PencilOutlined,
  type IconComponent,
} from '#/designsystem';
import type { ReleaseRevisionUiState, ReleaseUiState } from '#/identity/schema.generated';
import { getReleaseStatusText } from './ReleaseStatusBadge';

/** `title` is for a screen reader, where the release's own status would not say what the icon shows. */
type Look = { Icon?: IconComponent; backgroundColor: string; color: string; title?: string };

const { danger, neutral, primary, success, warning } = palette;
const Plain = { backgroundColor: neutral[1000], color: neutral[200] };
const Edited = {
  Icon: PencilOutlined,
  backgroundColor: getTransparentColor(primary[300], 0.2),
  color: primary[200],
};
const Approved = {
  Icon: ClockOutlined,
  backgroundColor: getTransparentColor(success[500], 0.2),
  color: primary[200],
};
const Rejected = { Icon: InfoFilled, backgroundColor: danger[500], color: danger[50] };

const RevisionLooks: Partial<Record<ReleaseRevisionUiState, Look>> = {
  InReview: { ...Edited, title: 'CHANGES IN REVIEW' },
  Rejected: { ...Rejected, title: 'ISSUE FOUND IN CHANGES' },
};

const ReleaseLooks: Record<ReleaseUiState, Look> = {
  Draft: { ...Plain, Icon: PencilOutlined },
  InProgress: {
    Icon: ClockOutlined,
    backgroundColor: getTransparentColor(warning[300], 0.15),
    color: warning[200],
  },
  Scheduled: Approved,
  Released: Approved,
  ReleasedEditedApproved: Approved,
  ReleasedEditedInProgress: Edited,
  ReleasedEditedRejected: Rejected,
  Paused: { ...Plain, Icon: PauseFilled },
  Rejected,
  TakenDown: { ...Rejected, Icon: ClockOutlined },
};

export type ReleaseStates = { releaseUIState?: ReleaseUiState; revisionUiState?: ReleaseRevisionUiState };

type Props = ReleaseStates & { shouldBeRendered?: boolean; sizeRatio?: number };

export function ReleaseStatusIcon({
  shouldBeRendered,
  sizeRatio: ratio = 1,
  releaseUIState,
  revisionUiState,
}: Props) {
  if (!shouldBeRendered) return null;
  const look: Look =
    (revisionUiState && RevisionLooks[revisionUiState]) ??
    (releaseUIState ? ReleaseLooks[releaseUIState] : Plain);
  const { Icon, backgroundColor, color } = look;
  const frame = { right: -5 * ratio, bottom: -5 * ratio, padding: 2.5 * ratio, borderRadius: 4 * ratio };
  const square = { width: 20 * ratio, height: 20 * ratio, borderRadius: 2 * ratio, backgroundColor };
  return (
    <View style={[styles.frame, frame]}>
      <View style={[styles.square, square]}>
        {Icon && (
          <Icon
            size={18 * ratio}
            color={color}
            title={look.title ?? (releaseUIState && getReleaseStatusText(releaseUIState))}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', backgroundColor: neutral[1000] },
  square: { alignItems: 'center', justifyContent: 'center' },
});
