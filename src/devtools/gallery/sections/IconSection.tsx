/*
 * Shows the icons by walking the exports of the icon modules, so a new export turns up without a
 * change here. Pictograms appear in two sizes, one of them tinted, while illustrations get a
 * larger row of their own.
 */
import { StyleSheet, View } from 'react-native';
import * as itemIcons from '#/core/rows/itemIcons';
import { palette, spacing, Text } from '#/designsystem';
import * as actions from '#/designsystem/icons/actions';
import * as editing from '#/designsystem/icons/editing';
import * as illustrations from '#/designsystem/icons/illustrations';
import * as media from '#/designsystem/icons/media';
import * as people from '#/designsystem/icons/people';
import * as status from '#/designsystem/icons/status';
import * as filterIcons from '#/domains/library/filters/icons';
import { Row } from '../Specimens';

/**
 * Merged by export name: if two modules export the same name, the later spread wins and the
 * earlier icon is not shown. Whatever these modules export is rendered as a component, so they
 * must hold icons alone.
 */
const pictograms = Object.entries({
  ...actions,
  ...status,
  ...people,
  ...media,
  ...editing,
  ...itemIcons,
  ...filterIcons,
});

export function IconSection() {
  return (
    <>
      <Row>
        {pictograms.map(([name, Icon]) => (
          <View key={name} style={styles.cell}>
            <View style={styles.sizes}>
              <Icon size={32} />
              <Icon size={16} color={palette.primary[300]} />
            </View>
            <Text size="xs" contrast="low" numberOfLines={1}>
              {name}
            </Text>
          </View>
        ))}
      </Row>
      <Row>
        {Object.entries(illustrations).map(([name, Icon]) => (
          <Icon key={name} size={100} title={name} />
        ))}
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  cell: { width: 80, alignItems: 'center' },
  sizes: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
});
