import type { Asker, Context, Feature } from '../../kit/feature';
import type { QueryResolvers } from '../../schema.generated';
import { releasesOf } from '../releases/discography';
import { coverUrlOf, promoLinkOf } from '../releases/present';
import { hasBeenLive, isScheduled } from '../releases/release';
import { historyOf, shareAmongTracks, totalOf, trendOf, type Measure } from './plays';

/** A code that isn't the asker's finds nothing, like one that was never given out. */
const approved = ({ world, userId }: Asker, upcs?: string[]) =>
  releasesOf(world, userId).filter(({ releaseDate, upc }) => releaseDate && (!upcs || upcs.includes(upc)));

const Query: QueryResolvers<Context> = {
  distributionSessionFlags: (_, __, asker) => ({
    hadLiveReleases: approved(asker).some(hasBeenLive),
    hasAllTimeTrends: approved(asker).some((release) => totalOf([release], 'Streams', 'AllTime') > 0),
  }),
  trendsTopTrends(_, { input: { timePeriod } }, asker) {
    const streams = trendOf(approved(asker), 'Streams', timePeriod);
    const downloads = trendOf(approved(asker), 'Downloads', timePeriod);
    return {
      streams: streams.count,
      streamsPercentage: streams.change,
      downloads: downloads.count,
      downloadsPercentage: downloads.change,
    };
  },
  trendsTopReleasesEnhanced: (_, { input: { timePeriod, count } }, asker) =>
    approved(asker)
      .map((release) => ({
        upc: release.upc,
        name: release.title,
        streams: totalOf([release], 'Streams', timePeriod),
        downloads: totalOf([release], 'Downloads', timePeriod),
        promoLink: promoLinkOf(asker.world, release),
        coverUrl: coverUrlOf(asker.world, release) ?? '',
        releaseDateIsInTheFuture: isScheduled(release),
      }))
      .filter(({ streams }) => streams > 0)
      .sort((a, b) => b.streams - a.streams)
      .slice(0, count),
  trendsAdvancedHistory: (_, { input: { upcs, view, timePeriod } }, asker) => ({
    items: approved(asker, upcs)
      .filter(hasBeenLive)
      .map((release) => ({ trends: historyOf(release, view, timePeriod) })),
  }),
  trendsReleaseTopStats(_, { input: { upc, timePeriod } }, asker) {
    const streams = trendOf(approved(asker, [upc]), 'Streams', timePeriod);
    const downloads = trendOf(approved(asker, [upc]), 'Downloads', timePeriod);
    return {
      streams: streams.count,
      diffStreamsPercentage: streams.change,
      downloads: downloads.count,
      diffDownloadPercentage: downloads.change,
    };
  },
  trendsReleaseTracksStats: (_, { input: { upc, timePeriod } }, asker) => ({
    items: approved(asker, [upc]).flatMap((release) => {
      const streams = shareAmongTracks(release, totalOf([release], 'Streams', timePeriod));
      const downloads = shareAmongTracks(release, totalOf([release], 'Downloads', timePeriod));
      return release.tracks.map(({ name }, index) => ({
        name,
        streams: streams[index]!,
        downloads: downloads[index]!,
      }));
    }),
  }),
  trendsTikTokHighlights(_, { input: { upcs, timePeriod } }, asker) {
    function highlight(measure: Measure) {
      const { count, change } = trendOf(approved(asker, upcs), measure, timePeriod);
      return {
        count,
        countLabel: count.toLocaleString('en-US'),
        diffSharePercentage: change,
        diffSharePercentageLabel: change === undefined ? undefined : `${change}%`,
      };
    }
    const views = highlight('views');
    return {
      views,
      creations: highlight('creations'),
      likes: highlight('likes'),
      shares: highlight('shares'),
      favorites: highlight('favorites'),
      hasNoTrends: views.count === 0,
    };
  },
};

export const trends = { resolvers: { Query } } satisfies Feature;
