import { View, type CellRendererProps, type LayoutChangeEvent } from 'react-native';
import type { Row } from './toRows';

/** In a browser the rows of a covered screen measure 0. The list would believe it, and come back at another place. */
export function MessageCell({ onLayout, style, children }: CellRendererProps<Row>) {
  const report = (event: LayoutChangeEvent) => event.nativeEvent.layout.width > 0 && onLayout?.(event);
  return (
    <View style={style} onLayout={report}>
      {children}
    </View>
  );
}
