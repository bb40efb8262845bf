/** An alert that only its one button closes. Resolves when that was pressed. */
export type ShowBlockingAlert = (alert: { title: string; message: string; button: string }) => Promise<void>;
