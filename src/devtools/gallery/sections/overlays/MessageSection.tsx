/*
 * Opens menus, a confirmation, a dialog and toasts from sample data. The buttons call global open
 * functions instead of holding visibility state, and the menu and confirmation sheets are mounted
 * once at the end of the section.
 */
import {
  addNotification,
  BottomActionSheet,
  CheckCircleFilled,
  ClockOutlined,
  CloseOutlined,
  ConfirmBottomSheet,
  InfoOutlined,
  modalStore,
  openActionsBottomSheet,
  openConfirmBottomSheet,
  WarningFilled,
  type ActionItem,
  type ModalProps,
  type NotificationEntry,
} from '#/designsystem';
import { delayPromise } from '#/foundation/async';
import { Row } from '../../Specimens';
import { DemoButton } from './demoParts';

/**
 * Shared by the confirmation button and the Delete entry of the menu, so both lead to the same
 * sheet.
 */
const confirm = () =>
  openConfirmBottomSheet({
    title: 'Delete “Morning”?',
    text: 'The file will be gone from your library for good.',
    submitButton: {
      // The toast is added after the delay, inside the returned promise, so whoever awaits the
      // promise sees it settle after the toast.
      onPress: () => delayPromise(500).then(() => addNotification({ content: 'File deleted' })),
    },
  });

const menu: ActionItem[] = [
  {
    text: 'Take a moment',
    Icon: ClockOutlined,
    // Resolves to a text and an icon, unlike the first entry of the long menu, whose promise
    // carries no such result.
    onPress: () => delayPromise(500).then(() => ({ text: 'Done', Icon: CheckCircleFilled })),
  },
  {
    text: 'Stems',
    subtext: 'Split the track into its voices',
    badgeText: 'New',
    Icon: InfoOutlined,
    onPress: () => {},
  },
  { text: 'Not available', Icon: WarningFilled, isDisabled: true },
  { isDivider: true },
  { text: 'Delete', Icon: CloseOutlined, onPress: confirm },
];

/**
 * Twenty-one entries, to make the sheet taller than a short menu: one call to action, then Action
 * 1 to Action 20, counted from index + 1.
 */
const longMenu: ActionItem[] = [
  { isCTA: true, text: 'Master this track', Icon: CheckCircleFilled, onPress: () => delayPromise(500) },
  ...Array.from({ length: 20 }, (_, index) => ({
    text: `Action ${index + 1}`,
    Icon: InfoOutlined,
    onPress: () => {},
  })),
];

const dialog: ModalProps = {
  header: { title: 'Audio quality', Icon: InfoOutlined },
  content: {
    text: 'A master can only be as good as the file it is made from. Upload a WAV for the best result.',
    maxWidth: 320,
  },
  footer: { submitButton: { title: 'Got it' } },
};

/**
 * The keys serve as button titles and React keys, so a new toast needs just an entry here.
 */
const toasts: Record<string, NotificationEntry> = {
  'Success toast': { content: 'Copied to clipboard' },
  'Danger toast': { variant: 'danger', content: 'Oops! Something went wrong' },
  'Lasting toast': {
    isPersistent: true,
    content: 'We have sent you an e-mail. Open the link in it to go on.',
  },
};

export const MessageSection = () => (
  <>
    <Row>
      <DemoButton title="Open menu" onPress={() => openActionsBottomSheet(menu)} />
      <DemoButton title="Open long menu" onPress={() => openActionsBottomSheet(longMenu)} />
      <DemoButton title="Open confirmation" onPress={confirm} />
      <DemoButton title="Open dialog" onPress={() => modalStore.open(dialog)} />
    </Row>
    <Row>
      {Object.entries(toasts).map(([title, toast]) => (
        <DemoButton key={title} title={title} onPress={() => addNotification(toast)} />
      ))}
    </Row>
    <BottomActionSheet />
    <ConfirmBottomSheet />
  </>
);
