/**
 * Builds an anchored pattern, so the whole text must be one address.
 */
const Word = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const LocalPart = String.raw`${Word}(\.${Word})*|".+"`;
const Domain = String.raw`\[(\d{1,3}\.){3}\d{1,3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;

export const EmailRegExp = new RegExp(`^(${LocalPart})@(${Domain})$`);
