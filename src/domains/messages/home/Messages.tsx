/*
 * Lays out a list of conversations with a floating button above it that starts a new one. The hook
 * that supplies the list's scroll handler also supplies the button's animated style, which is how
 * scrolling reaches the button. The list and the button both sit inside the search context and the
 * chat's loading and error view.
 */
import { StyleSheet, View } from 'react-native';
import { AnimatedFloatingButton, useScrollHandlerFloatingButton } from '#/core/floatingButton';
import { PencilPaperOutlined } from '#/designsystem';
import type { ListKind } from '../channelList/channelFilter';
import { ChannelsSearchContextProvider } from '../channelList/ChannelsSearchContext';
import { CustomChannelsList } from '../channelList/CustomChannelsList';
import { ChatLoadingAndErrorView } from '../connection';
import { useAnimatedFloatingButtonHandler } from './useAnimatedFloatingButtonHandler';

export function Messages({ show = 'all' }: { show?: ListKind }) {
  const { scrollHandler, animatedFloatingButtonStyle } = useScrollHandlerFloatingButton();
  const { handleOnPress } = useAnimatedFloatingButtonHandler();
  return (
    <ChannelsSearchContextProvider>
      <ChatLoadingAndErrorView>
        <View style={styles.area}>
          <CustomChannelsList show={show} onScroll={scrollHandler} />
          <AnimatedFloatingButton
            Icon={PencilPaperOutlined}
            accessibilityLabel="New conversation"
            animatedStyle={animatedFloatingButtonStyle}
            onPress={handleOnPress}
          />
        </View>
      </ChatLoadingAndErrorView>
    </ChannelsSearchContextProvider>
  );
}

/**
 * The area fills the screen and clips what its children draw beyond it, including the button when
 * its animated style moves it.
 */
const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
