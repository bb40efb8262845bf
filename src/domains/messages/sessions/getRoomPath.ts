/** What follows the host, without query or fragment. Empty for a text that is no address. */
export const getRoomPath = (url: string) => /^[a-z][a-z\d+.-]*:\/\/[^/?#\s]+(\/[^?#]+)/i.exec(url)?.[1] ?? '';
