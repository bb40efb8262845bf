/** Hands an address to the system, to be opened outside the application. Fails when the system refuses. */
export type OpenURL = (url: string) => Promise<void>;

/** The link that started the application, if one did. */
export type GetLaunchURL = () => Promise<string | null>;
