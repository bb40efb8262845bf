export * from './libraryUploadsStore';
export { fetchListUploadParts, prepareUploadPart } from './multipartUpload';
export { isFileTooLargeForUpload, pickAFile_notThrowable, pickFileForUpload } from './pickFile';
export { UploadFileState } from './uploadsState';
export { usePickAndSendFileToLibrary } from './usePickAndSendFileToLibrary';
export { useUploadLibraryFile } from './useUploadLibraryFile';
