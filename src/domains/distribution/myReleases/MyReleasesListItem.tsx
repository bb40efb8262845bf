import { memo } from 'react';
import { View } from 'react-native';
import { IconRowContainer } from '#/core/player';
import { ListItemContainer, ListItemTitle, RowMenuButton } from '#/core/rows';
import { Text } from '#/designsystem';
import type { MyReleasesListItemFragment as Release } from '../releaseList/releaseList.generated';
import { getReleaseSubtitle, getReleaseTitle } from '../visuals/formats';
import { ReleaseImage } from '../visuals/ReleaseImage';

function Row({ data, onRowPress }: { data: Release; onRowPress: (release: Release) => void }) {
  const title = getReleaseTitle(data);
  const onPress = () => onRowPress(data);

  return (
    <View testID="release-row">
      <ListItemContainer onPress={onPress} button={<RowMenuButton title={title} onPress={onPress} />}>
        <IconRowContainer>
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
