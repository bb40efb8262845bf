import { setStringAsync } from 'expo-clipboard';
import type { ShareResult } from './types';

const button = 'padding:10px 20px;border:0;border-radius:20px;font:inherit;font-weight:600;cursor:pointer';

const markup = `
  <form method="dialog" style="display:flex;flex-wrap:wrap;justify-content:end;gap:16px 8px">
    <strong style="width:100%;font-size:18px">Share</strong>
    <p style="width:100%;margin:0;overflow-wrap:anywhere;user-select:all"></p>
    <button value="" style="${button};background:none;color:inherit">Close</button>
    <button value="copy" autofocus style="${button};background:#f3f4f6;color:#111827">Copy</button>
  </form>`;

/** Stands in for the share sheet in a browser that has none. */
export async function offerToCopy(text: string, signal: AbortSignal): Promise<ShareResult> {
  const dialog = document.createElement('dialog');
  dialog.ariaLabel = 'Share';
  dialog.style.cssText =
    'width:min(420px,100vw - 72px);padding:20px;border:0;border-radius:16px;background:#2b3440;color:#f3f4f6;font:15px Roboto,system-ui';
  dialog.innerHTML = markup;
  dialog.querySelector('p')!.textContent = text;
  document.body.append(dialog);
  dialog.showModal();
  const close = () => dialog.close();
  signal.addEventListener('abort', close);
  await new Promise((resolve) => dialog.addEventListener('close', resolve));
  signal.removeEventListener('abort', close);
  dialog.remove();

  const isCopied = dialog.returnValue === 'copy' && (await setStringAsync(text));
  return { action: isCopied ? 'sharedAction' : 'dismissedAction' };
}
