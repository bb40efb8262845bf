export type AuthBrowser = {
  redirectUri: string;
  /** Shows the identity provider's page. Gives the address it came back to, or nothing when it was closed. */
  open(url: string): Promise<string | undefined>;
};
