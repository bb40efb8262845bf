/*
 * Shows the anchor above a message that comments on a track, and reacts to a press on it. The
 * track's data comes from a hook whose status picks between a spinner, a warning, a deletion note
 * and the pressable label. A press starts the player at the comment's moment when there is one,
 * then opens the asset viewer.
 */
import { StyleSheet } from 'react-native';
import { formatTime } from '#/core/components';
import { LoadingIndicator, palette, Text, WarningFilled } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { AnchorBox } from './AnchorBox';
import { playerPlayOrSeek } from './playerPlayOrSeek';
import { useAssetAnnotationAnchorData } from './useAssetAnnotationAnchorData';
import { useViewedAsset } from './ViewedAssetContext';

type Props = {
  /** The message's channel, as "type:id". */
  cid: string;
  annotationAssetId: string;
  /** In seconds; 0 is a comment on the whole track. */
  annotationTimestamp: number;
  isRightAlignment: boolean;
};

/** Says which moment of which track a message is about, and plays from there. In every state it has one height. */
export function AnnotationAttachment({
  cid,
  annotationAssetId,
  annotationTimestamp,
  isRightAlignment,
}: Props) {
  // Splits at the first colon only, as the group takes all the rest: "a:b:c" gives "a" and "b:c".
  // Without a colon the id falls back to an empty string.
  const [channelType = '', channelId = ''] = cid.split(/:(.*)/);
  const chatAssetItem = { channelId, chatAssetId: annotationAssetId };
  const asset = useAssetAnnotationAnchorData(chatAssetItem);
  const isInAssetViewer = Boolean(useViewedAsset());
  // Doubles as a flag: it is empty for a comment on the whole track, and the checks below rely on
  // that.
  const time = annotationTimestamp > 0 ? formatTime(annotationTimestamp) : '';

  // Inside the viewer the label is the time alone, so without a time there would be nothing to
  // show. The return has to stay below the hooks, which must run on each render.
  if (isInAssetViewer && !time) return null;
  // These states pass no `press`, so the tab can't be pressed. Past this return the type is
  // narrowed to a found asset, which has a name.
  if (asset.status !== 'found')
    return (
      <AnchorBox isRightAlignment={isRightAlignment}>
        {asset.status === 'loading' && <LoadingIndicator size={16} style={styles.spinner} />}
        {asset.status === 'failed' && (
          <WarningFilled size={20} color={palette.danger[400]} title="The track could not be loaded" />
        )}
        {asset.status === 'deleted' && (
          <Text size="sm" numberOfLines={1} style={styles.label}>
            {time && `${time} `}
            <Text contrast="low" style={styles.note}>
              This file was deleted
            </Text>
          </Text>
        )}
      </AnchorBox>
    );

  const { name: title, streamUrl: url, chatAssetWaveformData: waveformData } = asset;
  function onPress() {
    // A file that is still being processed has no address yet. The viewer waits for it.
    if (time && url)
      playerPlayOrSeek(
        { id: annotationAssetId, url, title, waveformData, chatAssetItem },
        annotationTimestamp,
      );
    // Runs whether or not playback was started, so a comment on the whole track opens the viewer
    // and leaves the player as it is.
    navigate(ScreenName.AssetViewer, { ...chatAssetItem, channelType, chatAssetTitle: title });
  }
  const accessibilityLabel = time ? `Play ${title} from ${time}` : `Open ${title}`;
  // With no time the template would begin with a space, which `trim` removes: " Demo" becomes
  // "Demo".
  return (
    <AnchorBox isRightAlignment={isRightAlignment} press={{ onPress, accessibilityLabel }}>
      <Text size="sm" numberOfLines={1} style={styles.label}>
        {isInAssetViewer ? time : `${time} ${title}`.trim()}
      </Text>
    </AnchorBox>
  );
}

/**
 * The spinner's 16 and its margin of 2 on both sides make 20, the size of the warning icon.
 */
const styles = StyleSheet.create({
  spinner: { margin: 2 },
  label: { fontWeight: '700' },
  note: { fontWeight: '400' },
});
