import { StyleSheet, View } from 'react-native';
import type { Meta, StoryFn } from '#/devtools/storyKit';
import { palette } from '../tokens';
import { TavroLogo } from './TavroLogo';

export default { title: 'Domains/Onboarding/Components/TavroLogo' } satisfies Meta;

export const Default: StoryFn = () => (
  <View style={styles.area}>
    {[63, 120, 243].map((width) => (
      <TavroLogo key={width} width={width} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: palette.neutral[900],
  },
});
