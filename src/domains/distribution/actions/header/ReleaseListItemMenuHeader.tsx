import { StyleSheet, View } from 'react-native';
import { ListItemTitle } from '#/core/rows';
import { spacing, Text } from '#/designsystem';
import type { ReleaseUiState } from '#/identity/schema.generated';
import type { MyReleasesListItemFragment as Release } from '../../releaseList/releaseList.generated';
import { formatShortDate, getReleaseSubtitle, getReleaseTitle } from '../../visuals/formats';
import { ReleaseImage } from '../../visuals/ReleaseImage';
import { ReleaseStatusBadge } from '../../visuals/ReleaseStatusBadge';
import { ReleaseAlerts } from './ReleaseAlerts';

const DateFields = {
  Draft: 'creationTime',
  InProgress: 'creationTime',
  Paused: 'lastUpdateTime',
  Rejected: 'creationTime',
  Released: 'releaseDate',
  ReleasedEditedApproved: 'releaseDate',
  ReleasedEditedRejected: 'releaseDate',
  ReleasedEditedInProgress: 'creationTime',
  Scheduled: 'releaseTargetDate',
  TakenDown: 'creationTime',
} as const satisfies Record<ReleaseUiState, keyof Release>;

function dateOfState(release: Release) {
  const date = formatShortDate(release[DateFields[release.releaseUIState]] ?? '');
  return date && release.releaseUIState === 'Paused' ? `Paused on ${date}` : date;
}

export function ReleaseListItemMenuHeader({ item }: { item: Release }) {
  return (
    <View style={styles.column}>
      <View style={styles.state}>
        <ReleaseStatusBadge state={item.releaseUIState} />
        <Text size="sm" contrast="low" numberOfLines={1} style={styles.date}>
          {dateOfState(item)}
        </Text>
      </View>
      <View style={styles.info}>
        <ReleaseImage uri={item.coverUrls?.small} style={{ width: 48, height: 48 }} />
        <ListItemTitle title={getReleaseTitle(item)}>
          <Text size="sm" contrast="low" numberOfLines={1}>
            {getReleaseSubtitle(item)}
          </Text>
        </ListItemTitle>
      </View>
      <ReleaseAlerts release={item} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: spacing.sm },
  state: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  date: { flexShrink: 1 },
  info: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
});
