import type { PushNotification } from './types';

const Font = 'font: 14px/20px Roboto, system-ui, sans-serif; color: #142739';
const PlainButton = `${Font}; border: 0; background: none; cursor: pointer`;

function element(tag: string, style: string, ...children: (Node | string)[]) {
  const node = document.createElement(tag);
  node.style.cssText = style;
  node.append(...children);
  return node;
}

const ShownMs = 8000;

let tray: HTMLElement | undefined;

/** There is no shade to find it in afterwards, so it stays while its tab is hidden or the keyboard is on it. */
function removeOnceSeen(banner: HTMLElement) {
  const again = () => removeOnceSeen(banner);
  if (document.hidden) return document.addEventListener('visibilitychange', again, { once: true });
  setTimeout(() => (document.hidden || banner.matches(':focus-within') ? again() : banner.remove()), ShownMs);
}

export const clearBanners = () => tray?.replaceChildren();

/** What the system's banner is on a phone: drawn above the application, not by it. */
export function showBanner({ title = 'TAVRO', body }: PushNotification, onTap: () => void) {
  const open = element(
    'button',
    `${PlainButton}; flex: 1; padding: 12px 0 12px 16px; text-align: left`,
    element('strong', 'display: block', title),
    body,
  );
  const dismiss = element('button', `${PlainButton}; width: 48px; font-size: 22px`, '×');
  dismiss.ariaLabel = 'Dismiss notification';
  const banner = element(
    'div',
    'display: flex; border-radius: 16px; background: #f9fafb; box-shadow: 0 4px 16px #0008',
    open,
    dismiss,
  );
  banner.dataset.testid = 'push-notification';
  banner.onclick = () => banner.remove();
  open.onclick = onTap;

  tray ??= document.body.appendChild(
    element(
      'div',
      'position: fixed; z-index: 9999; inset: 8px 8px auto; max-width: 420px; margin: auto; display: grid; gap: 8px',
    ),
  );
  tray.ariaLive = 'polite';
  tray.prepend(banner);
  tray.children[3]?.remove();
  removeOnceSeen(banner);
}
