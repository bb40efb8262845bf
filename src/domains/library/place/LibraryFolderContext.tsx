import { createContext, use, useState, type PropsWithChildren } from 'react';

export const LibraryFolderContext = createContext({ isMoveToPickerLibraryFolder: false });

type Props = PropsWithChildren<{ isMoveToPickerLibraryFolder?: boolean }>;

/** A screen is a picker or not for all its life, so the value is taken once. */
export function LibraryFolderContextProvider({ isMoveToPickerLibraryFolder = false, children }: Props) {
  const [value] = useState({ isMoveToPickerLibraryFolder });
  return <LibraryFolderContext value={value}>{children}</LibraryFolderContext>;
}

export const useLibraryFolderContext = () => use(LibraryFolderContext);
