import { formatDate, pluralize } from '#/foundation/text';

export const formatShortDate = (date: string) => formatDate(date, 'll');

export const getReleaseTitle = ({ title }: { title: string }) => title || 'Untitled';

type Subject = { numberOfTracks?: number | null; primaryArtistsLabel?: string | null };

export function getReleaseSubtitle({ numberOfTracks: count, primaryArtistsLabel }: Subject) {
  const tracks = typeof count === 'number' && pluralize({ value: count, one: 'track', other: 'tracks' });
  return [tracks, primaryArtistsLabel].filter(Boolean).join(' • ');
}
