import type { ShowBlockingAlert } from './types';

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, textContent = '') {
  const made = Object.assign(document.createElement(tag), { textContent });
  made.style.cssText = style;
  return made;
}

export const showBlockingAlert: ShowBlockingAlert = ({ title, message, button }) =>
  new Promise((resolve) => {
    const dialog = element(
      'dialog',
      'box-sizing:border-box;width:min(328px,100vw - 48px);padding:24px 24px 12px;border:0;border-radius:24px;background:#2c3c4d;color:#f9fafb;font:15px/22px Roboto,system-ui,sans-serif;box-shadow:0 0 0 100vmax #0009',
    );
    const confirm = element(
      'button',
      'float:right;padding:12px;border:0;background:none;color:#84dfdf;font:inherit;font-weight:700;cursor:pointer',
      button,
    );
    dialog.append(
      element('h2', 'margin:0;font-size:18px', title),
      element('p', 'color:#c5cdd5', message),
      confirm,
    );
    dialog.role = 'alertdialog';
    dialog.ariaLabel = title;
    dialog.setAttribute('closedby', 'none');
    confirm.onclick = () => {
      // Out of sight, it still keeps a second tap from what lies beneath.
      dialog.style.visibility = 'hidden';
      setTimeout(() => dialog.remove(), 500);
      resolve();
    };
    document.body.append(dialog);
    dialog.showModal();
  });
