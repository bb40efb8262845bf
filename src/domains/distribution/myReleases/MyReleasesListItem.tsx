import { memo } from 'react';
import { View } from 'react-native';
import { IconRowContainer, ListItemContainer, ListItemTitle, RowMenuButton } from '#/core/rows';
import { spacing, Text } from '#/designsystem';
import type { MyReleasesListItemFragment as Release } from '../releaseList/releaseList.generated';
import { getReleaseSubtitle, getReleaseTitle } from '../visuals/formats';
import { ReleaseImage } from '../visuals/ReleaseImage';

/** A cover is wider than an icon. This puts its edge under the search field's; the row has a margin of 1. */
const CoverCell = { paddingLeft: spacing.md - 1 };

function Row({ data, onRowPress }: { data: Release; onRowPress: (release: Release) => void }) {
  const title = getReleaseTitle(data);
  const onPress = () => onRowPress(data);

  return (
    <View testID="release-row">
      <ListItemContainer onPress={onPress} button={<RowMenuButton title={title} onPress={onPress} />}>
        <IconRowContainer style={CoverCell}>
          <ReleaseImage
            uri={data.coverUrls?.small}
            style={{ width: 40, height: 40 }}
            hideReleaseStatusIcon={false}
            releaseUIState={data.releaseUIState}
            revisionUiState={data.revision?.uiState}
          />
        </IconRowContainer>
        <ListItemTitle title={title}>
          <Text contrast="low" numberOfLines={1}>
            {getReleaseSubtitle(data)}
          </Text>
        </ListItemTitle>
      </ListItemContainer>
    </View>
  );
}

export const MyReleasesListItem = memo(Row);
