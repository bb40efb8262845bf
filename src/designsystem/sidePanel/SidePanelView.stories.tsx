/*
 * Lets a developer try a panel view with a main area and two side panels, opened from buttons that
 * stand outside it. The story's own state holds the active name. The buttons and the view's close
 * callback write it, and the view gets it back as a prop.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Meta } from '#/devtools/storyKit';
import { Button } from '../buttons';
import { Text } from '../text';
import { palette, spacing } from '../tokens';
import { SidePanelView } from './SidePanelView';

export default { title: 'Core/Components/SidePanelView', component: SidePanelView } satisfies Meta;

export function Default() {
  // Must equal the `name` of a panel below, `panel1` or `panel2`. It starts as `undefined`, so
  // neither is active until a button is pressed.
  const [active, setActive] = useState<string>();
  const close = () => setActive(undefined);
  return (
    <>
      <View style={styles.header}>
        <Text>Header outside panel view</Text>
        <Button size="sm" title="Open panel 1" onPress={() => setActive('panel1')} />
        <Button size="sm" title="Open panel 2" onPress={() => setActive('panel2')} />
        <Button size="sm" title="Close panel" onPress={close} />
      </View>
      <View style={styles.frame}>
        <SidePanelView widthFactor={0.5} minWidth={370} activeSidePanel={active} onCloseSidePanel={close}>
          <SidePanelView.MainPanel>
            <Text>Main panel</Text>
          </SidePanelView.MainPanel>
          {[1, 2].map((number) => (
            <SidePanelView.SidePanel key={number} name={`panel${number}`} title={`Panel ${number} Header`}>
              <Text>Side panel {number}</Text>
            </SidePanelView.SidePanel>
          ))}
        </SidePanelView>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.xs,
  },
  frame: { flex: 1, borderWidth: 1, borderColor: palette.neutral[600] },
});
