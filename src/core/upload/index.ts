export * from './multipartSteps';
export * from './pickFile';
export { UploadFileState } from './UploadFileState';
export { countUploads, type UploadEntry } from './uploadsState';
