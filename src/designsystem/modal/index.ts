export { CustomModal } from './CustomModal';
export { Content, Footer, Header } from './modalParts';
export { ModalProvider } from './ModalProvider';
export { modalStore, useModalStore, type ModalProps } from './modalStore';
export { useBlockBackHandler } from './useBlockBackHandler';
