/*
 * Shows a floating button, titled with the running environment, that fans out one small button per
 * choice. It owns just the expanded flag; the small buttons animate from it and do the switching
 * themselves.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddFloatingButton, RefreshFilled, spacing } from '#/designsystem';
import { Config, Environment } from '#/foundation/config';
import { FloatingActionButton, FloatingShadow } from './FloatingActionButton';

const Choices = [
  { title: 'Dev', environment: Environment.Dev },
  { title: 'Demo', environment: Environment.Demo },
  { title: 'Partner', environment: Environment.Partner },
];

export function EnvironmentSwitch() {
  const [isExpanded, setIsExpanded] = useState(false);
  // The index starts at 1 because it is multiplied into the upward offset: 1, 2 and 3 give 60, 120
  // and 180, while 0 would leave a button behind the main one.
  return (
    <View style={styles.column}>
      {Choices.map((choice, place) => (
        <FloatingActionButton key={choice.title} {...choice} index={place + 1} isExpanded={isExpanded} />
      ))}
      <AddFloatingButton
        Icon={RefreshFilled}
        title={Config.environment}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.main}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', bottom: spacing.md, right: spacing.md, alignItems: 'center', zIndex: 1 },
  main: {
    position: 'relative',
    bottom: 0,
    right: 0,
    width: 'auto',
    borderRadius: 100,
    boxShadow: FloatingShadow,
  },
});
