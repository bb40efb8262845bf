import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { spacing, Text } from '#/designsystem';
import { MainChartColor, SecondaryChartColor } from './chartConfig';

const ChartHeaderCircle = ({ color }: { color: string }) => (
  <Svg width={8} height={8}>
    <Circle cx={4} cy={4} r={4} fill={color} />
  </Svg>
);

export const DataPointRow = ({ title, iconColor }: { title: string; iconColor?: string }) => (
  <View style={styles.row}>
    {!!iconColor && <ChartHeaderCircle color={iconColor} />}
    <Text size="sm" numberOfLines={1} maxFontSizeMultiplier={1}>
      {title}
    </Text>
  </View>
);

export const ChartHeader = () => (
  <View style={styles.legend}>
    <DataPointRow title="Streams" iconColor={MainChartColor} />
    <DataPointRow title="Downloads" iconColor={SecondaryChartColor} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  legend: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing.md },
});
