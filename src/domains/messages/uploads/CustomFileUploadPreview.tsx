/*
 * Lists the files waiting to go with the next message in a row that scrolls sideways, between an
 * optional header and footer. Each card can cancel its own upload.
 */
import { useRef, type ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FileUploadPreview } from './FileUploadPreview';
import { cancelChatUpload, useItemsToUpload } from './useItemsToUpload';

type Props = {
  /** Whose uploads follow the picked library tracks. */
  channelId?: string;
  Header?: ComponentType;
  Footer?: ComponentType;
};

/** What will go with the next message. */
export function CustomFileUploadPreview({ channelId, Header, Footer }: Props) {
  const items = useItemsToUpload(channelId);
  const list = useRef<ScrollView>(null);
  const countLaidOut = useRef(0);

  // Runs when the content changes size, since the new card has to be laid out before the row can
  // scroll to it. The count is stored after removals too: going from 3 to 2 doesn't scroll, and
  // the next addition, 2 to 3, does.
  function showNewItem() {
    if (items.length > countLaidOut.current) list.current?.scrollToEnd({ animated: true });
    countLaidOut.current = items.length;
  }

  // Header and Footer vanish along with the last item. The return must stay below the hooks.
  if (items.length === 0) return null;
  return (
    <ScrollView
      ref={list}
      role="list"
      aria-label="Files to send"
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      onContentSizeChange={showNewItem}
      style={styles.list}
    >
      {Header && <Header />}
      {items.map(({ id, name, ...item }) => (
        <FileUploadPreview
          key={id}
          {...item}
          title={name}
          doRemoveFile={() => cancelChatUpload({ itemId: id })}
        />
      ))}
      {Footer && <Footer />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 0, flexShrink: 0 } });
