export * from './libraryUploadsStore';
export { usePickAndSendFileToLibrary } from './usePickAndSendFileToLibrary';
export { useUploadLibraryFile } from './useUploadLibraryFile';
