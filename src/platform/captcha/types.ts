/** One invisible verification, begun by mounting. It ends in a token or an error, unless it never answers. */
export type CaptchaProps = {
  siteKey: string;
  /** The web application, for whose origin the key is made. */
  baseUrl: string;
  onVerify: (token: string) => void;
  /** A challenge that was closed or has expired is an error too. */
  onError: (error: Error) => void;
};
