export * from './multipartSteps';
export * from './pickFile';
export { UploadFileState } from './UploadFileState';
export type { UploadEntry } from './uploadsState';
