/*
 * Draws the card of one file to be sent: a picture, a title with an optional subtitle, and a
 * button that removes it. The type decides the picture and whether the error colour is used, while
 * the window's width decides how much room the texts get. The card holds no state of its own;
 * removal is left to the caller.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AudioFile, AudioFileMastered } from '#/core/rows/itemIcons';
import {
  CloseButton,
  ImageOutlined,
  LoadingIndicator,
  MusicNote,
  palette,
  RawFileOutlined,
  spacing,
  Text,
  TextFileOutlined,
  VideoSquareOutlined,
  WarningFilled,
  type IconComponent,
} from '#/designsystem';
import { ItemToUploadType } from './itemsToUpload';
import { PreviewImage } from './PreviewImage';

type Props = {
  type: ItemToUploadType;
  title: string;
  /**
   * Empty text counts as none. The card tests it with !!, because a bare string inside a View is
   * an error in React Native.
   */
  subtitle?: string;
  /**
   * Has an effect only for the Image type.
   */
  uri?: string;
  doRemoveFile: () => unknown;
};

/**
 * Partial on purpose of lookup: a type without an entry, such as LibraryAsset, gets AudioFile in
 * Picture. Processing needs none, as it returns a spinner before the lookup.
 */
const Icons: Partial<Record<ItemToUploadType, IconComponent>> = {
  [ItemToUploadType.MasteredLibraryAsset]: AudioFileMastered,
  [ItemToUploadType.Audio]: MusicNote,
  [ItemToUploadType.Image]: ImageOutlined,
  [ItemToUploadType.Video]: VideoSquareOutlined,
  [ItemToUploadType.Text]: TextFileOutlined,
  [ItemToUploadType.Generic]: RawFileOutlined,
  [ItemToUploadType.Error]: WarningFilled,
};

/**
 * The order of the checks matters: an image without a uri falls through to its icon, and
 * PreviewImage shows that same icon if loading fails.
 */
function Picture({ type, uri }: Pick<Props, 'type' | 'uri'>) {
  if (type === ItemToUploadType.Processing) return <LoadingIndicator size={25} />;
  if (type === ItemToUploadType.Image && uri) return <PreviewImage uri={uri} DefaultIcon={ImageOutlined} />;
  const Icon = Icons[type] ?? AudioFile;
  const color = type === ItemToUploadType.Error ? palette.danger[300] : palette.neutral[200];
  return <Icon size={spacing.xxl} color={color} />;
}

/**
 * The upper bounds are inclusive: a window of 768 gives 130, 769 gives 150, 1280 gives 260 and
 * 1281 gives 280.
 */
function widestText(windowWidth: number) {
  if (windowWidth <= 768) return 130;
  if (windowWidth <= 960) return 150;
  return windowWidth <= 1280 ? 260 : 280;
}

export function FileUploadPreview({ type, title, subtitle, uri, doRemoveFile }: Props) {
  const maxWidth = widestText(useWindowDimensions().width);
  const subtitleColor = type === ItemToUploadType.Error ? palette.danger[300] : undefined;
  return (
    <View role="listitem" style={styles.fileContentContainer}>
      <View style={styles.picture}>
        <Picture type={type} uri={uri} />
      </View>
      <View style={[styles.texts, { maxWidth }]}>
        <Text size="sm" numberOfLines={1} ellipsizeMode="middle" style={styles.title}>
          {title}
        </Text>
        {!!subtitle && (
          <Text size="sm" contrast="low" color={subtitleColor} numberOfLines={1} ellipsizeMode="middle">
            {subtitle}
          </Text>
        )}
      </View>
      <CloseButton
        accessibilityLabel={`Remove ${title}`}
        size={spacing.xxl}
        hideBackground
        onPress={doRemoveFile}
      />
    </View>
  );
}

/**
 * The picture's box has a fixed size, so the texts don't shift when the spinner gives way to an
 * icon.
 */
const styles = StyleSheet.create({
  fileContentContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 6,
    marginRight: 6,
    marginVertical: spacing.xs,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.neutral[700],
    backgroundColor: palette.neutral[800],
  },
  picture: { width: spacing.xxl, height: spacing.xxl, alignItems: 'center', justifyContent: 'center' },
  texts: { marginHorizontal: 10 },
  title: { fontWeight: '700' },
});
