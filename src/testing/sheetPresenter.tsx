import { useImperativeHandle, useState, type ComponentType, type ReactNode, type Ref } from 'react';

type Props = {
  ref: Ref<{ present(): void; dismiss(): void }>;
  children: ReactNode;
  footerComponent?: ComponentType;
  onChange(index: number): void;
  onDismiss(): void;
};

/** The real presenter waits for layouts that never come outside a device. This one opens and closes at once. */
export function BottomSheetModal({ ref, children, footerComponent: Footer, onChange, onDismiss }: Props) {
  const [isShown, setShown] = useState(false);
  useImperativeHandle(ref, () => ({
    present() {
      setShown(true);
      onChange(0);
    },
    dismiss() {
      setShown(false);
      onDismiss();
    },
  }));
  if (!isShown) return null;
  return (
    <>
      {children}
      {Footer && <Footer />}
    </>
  );
}

export const BottomSheetFooter = ({ children }: { children: ReactNode }) => children;
