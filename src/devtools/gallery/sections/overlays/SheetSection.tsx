/*
 * Demonstrates bottom sheets that hold a form, a refreshable list, a footer, or content that
 * refuses to be closed. A factory pairs each sheet with its own store and shows the store's state
 * beside the buttons, so that it can be compared with what is on screen. Two more buttons take
 * sheets away from outside, by navigation and by sign-out.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomSheetInputView,
  BottomSheetKeys,
  BottomSheetModal,
  Button,
  createSheetStore,
  dismissBottomSheet,
  SheetList,
  Text,
  useBottomSheetInputValueChange,
  type BottomSheetKey,
  type BottomSheetModalProps,
} from '#/designsystem';
import { delayPromise } from '#/foundation/async';
import { navigate, ScreenName } from '#/foundation/navigation';
import { useAuth } from '#/identity';
import { Row } from '../../Specimens';
import { DemoButton, TrackRow, tracks } from './demoParts';

function RenameForm() {
  // The input starts as "Morning" with a limit of 20 characters; the hook owns the value and its
  // error, and the view merely displays them.
  const { inputValue, inputError, handleInputChange } = useBottomSheetInputValueChange({
    defaultValue: 'Morning',
    maxLength: 20,
  });
  return (
    <BottomSheetInputView
      title="Rename"
      input={{ value: inputValue, setValue: handleInputChange, placeholder: 'Name' }}
      inputError={inputError}
      button={{ text: 'Save', handleOnPress: () => void dismissBottomSheet(BottomSheetKeys.RENAME) }}
    />
  );
}

function Tracks() {
  const [isRefreshing, setRefreshing] = useState(false);
  function refresh() {
    // Set before the delay begins, so the list shows its refreshing state for the whole wait.
    setRefreshing(true);
    void delayPromise(3000).then(() => setRefreshing(false));
  }
  // The names serve as keys, so the first 30 tracks must have distinct ones.
  return (
    <SheetList
      data={tracks.slice(0, 30)}
      keyExtractor={(name) => name}
      renderItem={({ item }) => <TrackRow name={item} />}
      refreshing={isRefreshing}
      onRefresh={refresh}
    />
  );
}

function Footnote() {
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is added to the margin: an inset of 34 gives 50, which keeps the note above
  // the system area.
  return (
    <Text size="sm" contrast="low" style={{ margin: 16, marginBottom: 16 + bottom }}>
      A footer stays at the bottom.
    </Text>
  );
}

const finishDownload = () => dismissBottomSheet(BottomSheetKeys.DOWNLOAD);
const padded = { gap: 16, paddingBottom: 24 };

/**
 * A function of the window height rather than a plain object, so that sizes follow a rotation or
 * resize.
 */
type Looks = (windowHeight: number) => Partial<BottomSheetModalProps>;

/** Two buttons, the number of closings that the owner has heard of, and the sheet. */
function sheetDemo(name: string, key: BottomSheetKey, getLooks: Looks) {
  // Created once per demo, outside the component. Calling the factory during a render would make a
  // new component type each time and lose the state.
  const [store, useSheet] = createSheetStore(`gallery ${name}`, key);
  return function SheetDemo() {
    const { sheet, isVisible } = useSheet();
    const { height } = useWindowDimensions();
    const [closings, setClosings] = useState(0);
    // Runs when the sheet reports its dismissal. The Close button goes through the sheet's key and
    // not the store, so this call is what brings isVisible back to false.
    function countClosing() {
      store.close();
      // Updates from the previous count, so two closings before a render would both be counted.
      setClosings((count) => count + 1);
    }
    // Looks are spread after the store's props and win where both set one. The label and onDismiss
    // come last, so neither spread can replace the counting.
    return (
      <Row>
        <DemoButton title={`Open ${name}`} onPress={store.open} />
        <DemoButton title={`Close ${name}`} onPress={() => dismissBottomSheet(key)} />
        <Text size="sm" contrast="low" testID={`${name}-owner`}>
          {`${isVisible ? 'open' : 'closed'}, ${closings}×`}
        </Text>
        <BottomSheetModal
          {...sheet}
          {...getLooks(height)}
          accessibilityLabel={name}
          onDismiss={countClosing}
        />
      </Row>
    );
  };
}

/**
 * RenameForm dismisses by this same key; if the two differed, Save would leave the sheet open.
 */
const FormDemo = sheetDemo('form', BottomSheetKeys.RENAME, () => ({ children: <RenameForm /> }));

/**
 * A window height of 1000 gives stops at 400 and 620.
 */
const ListDemo = sheetDemo('list', BottomSheetKeys.PENDING_ITEMS, (height) => ({
  snapPoints: [height * 0.4, height * 0.62],
  isScrollable: true,
  children: <Tracks />,
}));

const StackedDemo = sheetDemo('stacked', BottomSheetKeys.PAYEE_STATUS, () => ({
  stackBehavior: 'push',
  backgroundGradientVariant: 'success',
  Footer: Footnote,
  containerStyle: padded,
  children: (
    <>
      <Text size="xl">On top</Text>
      <Text contrast="low">This sheet lies over another one and leaves it open. It also has a glow.</Text>
    </>
  ),
}));

/**
 * Finish dismisses by key, which gives the user a way out while the usual gestures are blocked.
 */
const BlockedDemo = sheetDemo('blocked', BottomSheetKeys.DOWNLOAD, () => ({
  blockClosingBottomSheet: true,
  containerStyle: padded,
  children: (
    <>
      <Text contrast="low">Neither back nor the backdrop nor a drag closes this sheet.</Text>
      <Button isRounded size="sm" title="Finish" onPress={finishDownload} />
    </>
  ),
}));

/**
 * The last two buttons touch no sheet store, so a count that rises after them shows that the owner
 * was told of a closing it did not ask for.
 */
export function SheetSection() {
  const { signOut } = useAuth();
  return (
    <>
      <FormDemo />
      <ListDemo />
      <StackedDemo />
      <BlockedDemo />
      <Row label="What takes a sheet away from outside">
        <DemoButton title="Go to another screen" onPress={() => navigate(ScreenName.ChannelNewMessage)} />
        <DemoButton title="End the session" onPress={() => signOut({ silentMode: true })} />
      </Row>
    </>
  );
}
