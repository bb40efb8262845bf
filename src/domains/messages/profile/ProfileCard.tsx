/*
 * Draws the body of a profile, from the cover down to the actions the caller passes in. Each part
 * checks its own data and is left out when they are missing, so a card made from half an answer
 * still renders. Lists of texts are joined by the helpers in cardTexts, and the link to the full
 * profile opens through openOutside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar, outlined, palette, spacing, Text, withIcon } from '#/designsystem';
import { openOutside } from '#/foundation/web/openOutside';
import { CoverImage } from '../people/CoverImage';
import { getPlace, joinOccupations } from './cardTexts';
import type { NetworkUserCard } from './useNetworkUserQuery';

/**
 * A diagonal from (6, 18) to (18, 6) with a corner at its tip: an arrow to the upper right.
 */
const ExternalLinkOutlined = withIcon(outlined('<path d="M6 18 18 6M8 6h10v10"/>'), 'ExternalLinkOutlined');

export function ProfileCard({ card, actions }: { card: NetworkUserCard; actions: ReactNode }) {
  const { url } = card;
  // Without a cover the card gets extra room at the top, since the sheet's handle floats over the
  // content. The link needs both a url and the right to view the profile.
  return (
    <>
      <CoverImage coverUrl={card.coverUrl} />
      <View style={[styles.card, !card.coverUrl && styles.belowHandle]}>
        <AvatarWithText {...card} />
        <Places {...card} />
        <Biography text={card.biography} />
        {!!url && card.permissions?.canViewProfile && <ShowMoreButton url={url} />}
        {actions}
      </View>
    </>
  );
}

/**
 * The !! before the length matters: an empty list would otherwise leave a bare 0 in the tree,
 * which React Native does not accept outside a Text.
 */
function AvatarWithText({ avatarUrlFull, name, secondaryOccupations }: NetworkUserCard) {
  return (
    <>
      <Avatar avatarUrl={avatarUrlFull} size={120} isRound style={styles.avatar} />
      <Text role="heading" size="lg" numberOfLines={1}>
        {name}
      </Text>
      {!!secondaryOccupations?.length && (
        <Text style={styles.paragraph}>{joinOccupations(secondaryOccupations)}</Text>
      )}
    </>
  );
}

/**
 * One of the two is enough, and getPlace then leaves out the comma.
 */
const Places = ({ city, country }: NetworkUserCard) =>
  !!(city || country) && (
    <Text size="sm" contrast="low" style={styles.centred}>
      {getPlace({ city, country })}
    </Text>
  );

/**
 * A longer text is cut at five lines, with nothing here to unfold it.
 */
const Biography = ({ text }: { text?: string | null }) =>
  !!text && (
    <Text contrast="low" numberOfLines={5} style={styles.paragraph}>
      {text}
    </Text>
  );

/**
 * The row is at least 44 high, so that a finger can hit its small text.
 */
const ShowMoreButton = ({ url }: { url: string }) => (
  <TouchableOpacity role="link" onPress={() => openOutside(url)} style={styles.showMore}>
    <Text contrast="low">Show more</Text>
    <ExternalLinkOutlined size={16} color={palette.neutral[400]} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: spacing.md, paddingBottom: spacing.md },
  belowHandle: { paddingTop: spacing.md },
  avatar: { marginTop: 30, marginBottom: spacing.md },
  centred: { textAlign: 'center' },
  paragraph: { marginTop: spacing.sm, textAlign: 'center' },
  showMore: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, minHeight: 44 },
});
