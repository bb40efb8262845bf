/** The ids that every application of the service shares. */
export enum CommonEventIds {
  FetchResponseIsNotOk = 9995,
  FetchFailedError = 9996,
  BrowserExtensionsUnhandledError = 9997,
  UnstructuredError = 9998,
  UnhandledError = 9999,
}
