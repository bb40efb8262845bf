/*
 * Lays out the buttons under a profile: one main action, chosen by useButtonOptions from the
 * relation, and a round button for more actions, whose handler comes from the profile sheet's
 * store. Each is left out when it has nothing to do, so the row may be empty.
 */
import { StyleSheet, View } from 'react-native';
import { Button, MeatballsFilled, spacing, useSingleAction } from '#/designsystem';
import { RecaptchaV3Provider } from '../captcha/RecaptchaV3Provider';
import { useProfileBottomSheetStoreValues } from '../openChannel/profileSheetStores';
import { useButtonOptions, type Relation } from './useButtonOptions';

export function Actions(relation: Relation) {
  return (
    <View style={styles.row}>
      <RecaptchaV3Provider>
        <MainActionButton {...relation} />
      </RecaptchaV3Provider>
      <MeatballActionButton />
    </View>
  );
}

function MainActionButton(relation: Relation) {
  const action = useButtonOptions(relation);
  // The action's promise is handed to runAlone, and isBusy shows as the button's loading state.
  const [isBusy, runAlone] = useSingleAction();

  // Both hooks stand above this return, since React needs the same hooks in the same order at
  // every render.
  if (!action) return null;
  return (
    <Button
      title={action.title}
      variant={action.variant}
      icon={{ Element: action.Icon, position: 'left' }}
      size="sm"
      isRounded
      isLoading={isBusy}
      onPress={() => runAlone(action.onPress)}
      style={styles.main}
    />
  );
}

function MeatballActionButton() {
  const { options } = useProfileBottomSheetStoreValues();
  // Whoever opens the sheet may pass meatballOnPress; without it there is no button.
  if (!options?.meatballOnPress) return null;
  return (
    <Button
      accessibilityLabel="More actions"
      variant="secondary"
      icon={{ Element: MeatballsFilled }}
      size="sm"
      isRounded
      onPress={options.meatballOnPress}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.xs,
    width: '100%',
    marginTop: spacing.sm,
  },
  main: { flex: 1 },
});
