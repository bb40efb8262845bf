import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { onScreenReplaced } from '#/foundation/navigation';
import { spacing } from '../tokens';
import { CustomModal } from './CustomModal';
import { Content, Footer, Header } from './modalParts';
import { useModalStore } from './modalStore';

export function ModalProvider() {
  const { isVisible, props, close } = useModalStore();
  const { header, content, footer, onClose = close } = props ?? {};
  useEffect(() => onScreenReplaced(onClose), [onClose]);
  return (
    <CustomModal isVisible={isVisible} onClose={onClose} accessibilityLabel={header?.title || content?.text}>
      <View style={styles.column}>
        {header && <Header {...header} />}
        {content && <Content {...content} />}
        {footer && <Footer {...footer} />}
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: spacing.xs },
});
