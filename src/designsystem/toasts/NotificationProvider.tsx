import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { Notification } from './Notification';
import { notificationStore, useNotificationsFromStore } from './notificationStore';

export function NotificationProvider() {
  const { notificationsMap } = useNotificationsFromStore();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.host, { top }]}>
      {[...notificationsMap].map(([key, { variant, content, isPersistent, timeout, onPress }]) => {
        const close = () => notificationStore.closeNotification(key);
        const closeAndPress = () => {
          close();
          // Toasts lie over sheets, and the screen that one leads to would open behind them.
          appEvents.emit(TavroInternalEvent.General.OpenedFromOutside);
          onPress?.();
        };
        return (
          <Notification
            key={key}
            variant={variant}
            content={content}
            kind={isPersistent ? 'persistent' : 'temporary'}
            timeout={timeout}
            onClose={close}
            onPress={onPress && closeAndPress}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', left: '10%', width: '80%', zIndex: 100, pointerEvents: 'box-none' },
});
