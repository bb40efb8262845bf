import type { ServerResponse } from 'node:http';
import { send } from './http';

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** JSON that is safe between script tags. */
export const scriptJson = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

const Style = `
  body { margin: 0; background: #0c1b2b; color: #f9fafb; font: 15px/24px Roboto, system-ui, sans-serif;
    -webkit-tap-highlight-color: transparent; }
  main { box-sizing: border-box; max-width: 420px; margin: 0 auto; padding: 48px 24px; }
  h1 { font-size: 24px; margin: 0 0 8px; }
  p { color: #adb7bf; margin: 0 0 24px; }
  a { color: #84dfdf; }
  button { display: block; width: 100%; margin: 12px 0; padding: 12px; border: 0; border-radius: 24px;
    background: #32cbcb; color: #142739; font: inherit; font-weight: 700; cursor: pointer; }
  button:enabled:active { opacity: 0.7; }
  button.quiet { background: #2c3c4d; color: #f9fafb; font-weight: 500; }`;

/** A page of the service in the product's colours. `body` is HTML: escape what goes into it. */
export const sendPage = (response: ServerResponse, title: string, body: string, status = 200) =>
  send(
    response,
    status,
    'text/html',
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">` +
      `<link rel="icon" href="data:,"><title>${escapeHtml(title)}</title><style>${Style}</style>` +
      `<main><h1>${escapeHtml(title)}</h1>${body}</main></html>`,
  );
