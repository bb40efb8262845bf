import type { ComponentType, ReactNode } from 'react';
import { createStore } from '#/foundation/store';
import type { ButtonVariant } from '../tokens';

type ModalButton = { title: string; onPress?: () => unknown; variant?: ButtonVariant };

export type ModalProps = {
  header?: { title: string; Icon?: ComponentType<{ size?: number; color?: string }> };
  content?: { text?: string; maxWidth?: number; children?: ReactNode };
  /** A button without an action closes the dialog. One with an action leaves the closing to it. */
  footer?: { submitButton: ModalButton; cancelButton?: ModalButton };
  /** Takes the place of closing when the user touches anything but a button. */
  onClose?: () => void;
};

const [store, useSelection] = createStore<{ isVisible: boolean; props?: ModalProps }>('modalStore', {
  isVisible: false,
});

const open = (props?: ModalProps) => store.set('open', { isVisible: true, props });
const close = () => store.set('close', { isVisible: false, props: undefined });

export const modalStore = { ...store, open, close };

export const useModalStore = () =>
  useSelection(({ isVisible, props }) => ({ isVisible, props, open, close }));
