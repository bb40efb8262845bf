import { Pressable, StyleSheet, View } from 'react-native';
import { Button, useBusyAction } from '../buttons';
import { Text } from '../text';
import { palette, spacing } from '../tokens';
import { modalStore, type ModalProps } from './modalStore';

type Part<Name extends keyof ModalProps> = NonNullable<ModalProps[Name]>;

export function Header({ title, Icon }: Part<'header'>) {
  return (
    <View style={styles.header}>
      {Icon && <Icon size={44} color={palette.neutral[400]} />}
      <Text size="lg" role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

export function Content({ text, maxWidth, children }: Part<'content'>) {
  return (
    <View style={[styles.content, { maxWidth }]}>
      {text ? (
        <Text contrast="low" style={styles.text}>
          {text}
        </Text>
      ) : null}
      {children}
    </View>
  );
}

export function Footer({ submitButton, cancelButton }: Part<'footer'>) {
  const [isBusy, whileBusy] = useBusyAction();
  const { onPress: submit } = submitButton;
  return (
    // Else a second tap on a busy button would count as one on the dialog, and close it.
    <Pressable accessible={false} tabIndex={-1} onPress={() => {}} style={styles.footer}>
      {cancelButton && (
        <Button
          isRounded
          variant={cancelButton.variant ?? 'secondary'}
          title={cancelButton.title}
          onPress={() => void (cancelButton.onPress ?? modalStore.close)()}
          style={styles.button}
        />
      )}
      <Button
        isRounded
        variant={submitButton.variant ?? 'primary'}
        title={submitButton.title}
        isLoading={isBusy}
        onPress={() => (submit ? void whileBusy(submit) : modalStore.close())}
        style={styles.button}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: spacing.md, marginBottom: spacing.xxs },
  title: { fontWeight: '700', textAlign: 'center' },
  content: { width: '80%' },
  text: { textAlign: 'center' },
  footer: {
    alignSelf: 'stretch',
    cursor: 'auto',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.sm,
    marginTop: spacing.xs,
  },
  button: { paddingVertical: spacing.xs },
});
