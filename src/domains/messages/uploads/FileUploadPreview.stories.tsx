/*
 * Shows a preview card for each kind of upload, with short and overlong texts, to compare icons,
 * colours and truncation.
 */
import { FlatList, StyleSheet } from 'react-native';
import { action, CenterViewDecorator, type Meta } from '#/devtools/storyKit';
import { FileUploadPreview } from './FileUploadPreview';
import { ItemToUploadType as Type, type ItemToUpload } from './itemsToUpload';

export default {
  title: 'Domains/Messages/Components/FileUploads',
  decorators: [CenterViewDecorator],
} satisfies Meta;

/**
 * The ids serve as list keys and must differ. The two 'Set list' entries share their texts, so the
 * icon alone tells Text from Generic.
 */
const Items: ItemToUpload[] = [
  { id: '1', name: 'Mastered', subtitle: 'Hello', type: Type.MasteredLibraryAsset },
  { id: '2', name: 'LOOOOOOOOOONG', subtitle: 'LOOOOOOOOONNNG', type: Type.LibraryAsset },
  { id: '3', name: 'Audio file', subtitle: 'MP3 2MB', type: Type.Audio },
  { id: '4', name: 'BIG FILE', subtitle: 'IMG 10GB', type: Type.Image },
  { id: '5', name: 'Mastered asset with a long name', subtitle: 'VEEEEEEERY LONG NAME', type: Type.Video },
  { id: '6', name: 'Set list', subtitle: 'TXT 12KB', type: Type.Text },
  { id: '7', name: 'Set list', subtitle: 'TXT 12KB', type: Type.Generic },
  { id: '8', name: 'Any file', subtitle: 'Failed upload', type: Type.Error },
  { id: '9', name: 'Processing', subtitle: 'With subtitle', type: Type.Processing },
];

/**
 * No uri is passed, so the Image entry shows its icon and not a thumbnail. Removing a card just
 * reports the press; the list stays as it is.
 */
export const FileTypes = () => (
  <FlatList
    role="list"
    data={Items}
    keyExtractor={({ id }) => id}
    renderItem={({ item: { type, name, subtitle } }) => (
      <FileUploadPreview type={type} title={name} subtitle={subtitle} doRemoveFile={action('On press')} />
    )}
    style={styles.list}
    contentContainerStyle={styles.items}
  />
);

/**
 * The height limit keeps the list within its parent, so that it scrolls instead of growing past
 * it.
 */
const styles = StyleSheet.create({ list: { maxHeight: '100%' }, items: { alignItems: 'center' } });
