import { action, OpenButton, type Meta } from '#/devtools/storyKit';
import { BellOutlined } from '../icons';
import { Text } from '../text';
import { modalStore, type ModalProps } from './modalStore';

// The application's own host stays mounted beside the catalogue and draws the dialog. A second would draw it twice.
export default { title: 'Core/Components/Modal' } satisfies Meta;

const open = (title: string, footer: ModalProps['footer']) =>
  modalStore.open({
    header: { title, Icon: BellOutlined },
    content: { text: 'Some text', children: <Text>CHILDREN</Text> },
    footer,
  });

const submitButton = { title: 'Hello', onPress: action('onSubmit') };

export const Default = () => <OpenButton onPress={() => open('Some title', { submitButton })} />;

export const WithCancel = () => (
  <OpenButton
    onPress={() =>
      open('Some modal with cancel', {
        submitButton: { ...submitButton, variant: 'danger' },
        cancelButton: { title: 'Cancel', onPress: action('onCancel') },
      })
    }
  />
);
