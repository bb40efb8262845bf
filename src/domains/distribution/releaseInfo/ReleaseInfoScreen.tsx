import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useOwnWidth } from '#/core/components/useOwnWidth';
import {
  GenericErrorView,
  isLargeScreen,
  palette,
  pullToRefresh,
  ScrollEventThrottle,
  spacing,
  Text,
} from '#/designsystem';
import { ReleaseChart } from '../chart/ReleaseChart';
import {
  ReleaseTrendsHighlightCard,
  StreamsAndDownloads,
  type HighlightCardData,
} from '../figures/ReleaseTrendsHighlightCard';
import { getTimeFilterButtons, TimeFilter } from '../figures/TimeFilter';
import { OffsetAnimatedHeader } from './OffsetAnimatedHeader';
import { ReleaseInfoImage, ScheduleInfo } from './ReleaseInfoImage';
import { ReleaseInfoTable } from './ReleaseInfoTable';
import {
  useCombinedQueryLogic,
  type ReleaseInfoRoute,
  type ReleaseInfoScreenData,
} from './useCombinedQueryLogic';
import { useReleaseInfoHeader } from './useReleaseInfoHeader';

export function ReleaseInfoScreen({ route }: { route: ReleaseInfoRoute }) {
  const data = useCombinedQueryLogic({ route });
  useReleaseInfoHeader({ releaseInfo: data.releaseInfoData, route });
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      {data.isError ? (
        <GenericErrorView onPressRetry={data.refreshControl.onRefresh} />
      ) : (
        <ReleaseInfoScreenTemplate {...data} />
      )}
    </SafeAreaView>
  );
}

const TikTokTrends = ({ cards }: { cards: HighlightCardData[] }) => (
  <View>
    <Text role="heading" contrast="low">
      TIKTOK TRENDS
    </Text>
    <View style={styles.grid}>
      {cards.map((card) => (
        <View key={card.subtitle} style={styles.third}>
          <ReleaseTrendsHighlightCard {...card} size="xxxl" />
        </View>
      ))}
    </View>
  </View>
);

function ReleaseInfoScreenTemplate(data: ReleaseInfoScreenData) {
  const {
    releaseInfoData: release,
    selectedTimeFilter,
    releaseChartData: chart,
    releaseTikTokHighlights,
  } = data;
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const { height } = useWindowDimensions();
  const [width, onLayout] = useOwnWidth();
  // A square would more than fill a phone that lies on its side.
  const coverHeight = isLargeScreen || width > height ? Math.round(height * 0.4) : width;
  const buttons = getTimeFilterButtons(
    selectedTimeFilter,
    data.setSelectedTimeFilter,
    data.trendsReleaseTopStatsLoading,
  );

  return (
    <>
      <Animated.ScrollView
        ref={scrollRef}
        onLayout={onLayout}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={ScrollEventThrottle}
        refreshControl={pullToRefresh(data.refreshControl)}
      >
        <ReleaseInfoImage imageUrl={data.imageUrl} imageSize={{ width, height: coverHeight }}>
          <ScheduleInfo
            isReleaseDateInTheFuture={release?.releaseDateIsInTheFuture}
            releaseTargetDate={release?.releaseTargetDate}
          />
        </ReleaseInfoImage>
        <View style={styles.content}>
          <TimeFilter buttonProps={buttons} style={styles.periods} />
          <StreamsAndDownloads streams={data.streamsTrends} downloads={data.downloadTrends} />
          <ReleaseChart
            data={chart.data}
            isLoading={chart.loading}
            error={chart.error}
            timeFilter={selectedTimeFilter}
          />
          <ReleaseInfoTable {...data.releaseInfoTable} />
          {releaseTikTokHighlights && <TikTokTrends cards={Object.values(releaseTikTokHighlights)} />}
        </View>
      </Animated.ScrollView>
      <OffsetAnimatedHeader scrollRef={scrollRef} additionalOffset={coverHeight} />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: palette.neutral[1000] },
  content: { gap: spacing.xl, padding: spacing.md, paddingTop: 0 },
  periods: { marginVertical: 0 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: spacing.xs, marginHorizontal: -spacing.xxs },
  third: { width: '33.33%', flexDirection: 'row', padding: spacing.xxs },
});
