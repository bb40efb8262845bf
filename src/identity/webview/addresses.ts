import { Config } from '#/foundation/config';
import { EventIds, log } from '#/foundation/logging';
import { openURL } from '#/platform/links';
import type { WebViewNavigationRequest } from '#/platform/webView/types';

/** Other schemes would let a page start any application on the phone, or one of our own links. */
const OutsideSchemes = ['http:', 'https:', 'mailto:', 'tel:'];

export const WebappOrigin = new URL(Config.webappUrl).origin;

function parse(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

export const isOnWebappOrigin = (address: string) => parse(address)?.origin === WebappOrigin;

/** Hands an address that came from a page to the system. Never fails. */
export async function openAddressFromPage(address: string) {
  try {
    if (!OutsideSchemes.includes(parse(address)?.protocol ?? '')) throw new Error('Not an address to open');
    await openURL(address);
  } catch (error) {
    log.warn('Failed to open an address from a page', EventIds.WebviewMessageHandlerTrace, error, {
      address,
    });
  }
}

/** Keeps the view on the web application's pages whose path, behind its first slash, begins with `pattern`. */
export const getOnShouldStartLoadWithRequestHandler =
  (pattern: RegExp) =>
  ({ url, isTopFrame }: WebViewNavigationRequest) => {
    if (!isTopFrame) return true;
    if (isOnWebappOrigin(url) && new URL(url).pathname.slice(1).search(pattern) === 0) return true;
    void openAddressFromPage(url);
    return false;
  };
