import { StyleSheet, View } from 'react-native';
import { Loading, palette, spacing, Text } from '#/designsystem';
import { truncate } from '../figures/numbers';

type Props = { data: readonly { name: string; streams: number; downloads: number }[]; isLoading: boolean };

function Row({ cells, isHeader }: { cells: (string | undefined)[]; isHeader?: boolean }) {
  return (
    <View role="row" style={[styles.row, !isHeader && styles.divided]}>
      {cells.map((cell, column) => (
        <View
          key={column}
          role={isHeader ? 'columnheader' : 'cell'}
          style={column === 0 ? styles.name : styles.count}
        >
          <Text numberOfLines={1} contrast={isHeader ? 'low' : 'base'}>
            {cell}
          </Text>
        </View>
      ))}
    </View>
  );
}

const short = (input: number) => truncate({ input, amountOfDigitsAfterDot: 2 });

export function ReleaseInfoTable({ data, isLoading }: Props) {
  if (isLoading) return <Loading />;
  return (
    <View role="table">
      <Row isHeader cells={['Tracks', 'Streams', 'Downloads']} />
      {data.map(({ name, streams, downloads }, index) => (
        <Row key={index} cells={[name, short(streams), short(downloads)]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: spacing.sm },
  divided: { borderTopWidth: 1, borderTopColor: palette.neutral[700] },
  name: { flex: 2 },
  count: { flex: 1, minWidth: 92, alignItems: 'flex-end' },
});
