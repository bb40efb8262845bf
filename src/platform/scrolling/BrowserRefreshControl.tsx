import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type RefreshControlProps } from 'react-native';
import { watchPull } from './watchPull';

/** The toolkit's own control does nothing in a browser. The unseen button is for those who cannot pull. */
export function BrowserRefreshControl(props: RefreshControlProps) {
  const {
    refreshing,
    onRefresh,
    enabled = true,
    tintColor,
    progressBackgroundColor,
    style,
    children,
  } = props;
  const frame = useRef<View>(null);
  const refresh = () => {
    if (!refreshing) onRefresh?.();
  };
  const onPull = useEffectEvent(refresh);
  useEffect(() => {
    if (enabled) return watchPull(frame.current as unknown as HTMLElement, () => onPull());
  }, [enabled]);

  return (
    <View ref={frame} style={style}>
      {children}
      {refreshing && (
        <View style={[styles.disc, { backgroundColor: progressBackgroundColor }]}>
          <ActivityIndicator aria-label="Refreshing" color={tintColor} />
        </View>
      )}
      {enabled && <Pressable role="button" aria-label="Refresh" onPress={refresh} style={styles.unseen} />}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    pointerEvents: 'none',
  },
  unseen: { position: 'absolute', top: 0, left: 0, width: 1, height: 1, opacity: 0 },
});
