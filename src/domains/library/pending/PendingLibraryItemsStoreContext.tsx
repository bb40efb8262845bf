import { createContext, use, type PropsWithChildren } from 'react';
import { usePendingLibraryItemsStore, type PendingLibraryItemsStore } from './usePendingLibraryItemsStore';

const Context = createContext<PendingLibraryItemsStore | undefined>(undefined);

export function PendingLibraryItemsTypeStoreContextProvider({
  store,
  children,
}: PropsWithChildren<{ store: PendingLibraryItemsStore }>) {
  return <Context value={store}>{children}</Context>;
}

export function PendingLibraryItemsStoreContextProvider({ children }: PropsWithChildren) {
  const store = usePendingLibraryItemsStore();
  return (
    <PendingLibraryItemsTypeStoreContextProvider store={store}>
      {children}
    </PendingLibraryItemsTypeStoreContextProvider>
  );
}

export function usePendingLibraryItemsStoreContext() {
  const store = use(Context);
  if (!store) {
    throw new Error(
      'usePendingLibraryItemsStoreContext must be used within a PendingLibraryItemsStoreContextWrapper',
    );
  }
  return store;
}
