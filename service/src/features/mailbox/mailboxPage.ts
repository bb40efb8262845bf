/*
 * Renders the stored mails as one page of foldable entries, built as a string and sent with its
 * own styles. Mail text is plain, so `showMail` escapes each piece at the point where it enters
 * the markup.
 */
import type { Exchange } from '../../kit/feature';
import { escapeHtml, sendPage } from '../../kit/page';
import { mails, type Mail } from './mails';

/**
 * The entries are `details` elements, which fold without any script. The browser's own triangle is
 * hidden twice, since older WebKit ignores `list-style` on `summary`.
 */
const Style = `<style>
  main { max-width: 560px; }
  details { margin: 12px 0; border: 1px solid #2c3c4d; border-radius: 16px; background: #142739; overflow-wrap: anywhere; }
  details[open] { border-color: #435261; }
  summary { padding: 14px 16px; border-radius: 16px; list-style: none; cursor: pointer; }
  summary::-webkit-details-marker { display: none; }
  summary small { display: flex; flex-wrap: wrap; justify-content: space-between; column-gap: 12px; color: #adb7bf; font-size: 13px; }
  article { margin: 0 16px; padding: 16px 0 4px; border-top: 1px solid #2c3c4d; }
  article p { margin-bottom: 16px; color: #f9fafb; }
  article a { display: block; margin-bottom: 16px; padding: 12px; border-radius: 24px; background: #32cbcb; color: #142739;
    font-weight: 700; text-align: center; text-decoration: none; }
  .empty { padding: 48px 24px; border: 1px dashed #435261; border-radius: 16px; text-align: center; }
</style>`;

/**
 * No time zone is given, so times show in that of the server process, while the `datetime`
 * attribute keeps the stored UTC time.
 */
const when = new Intl.DateTimeFormat('en-US', { dateStyle: 'medium', timeStyle: 'short' });

/**
 * `place` is the index that `map` passes along. The mails are stored newest first, so the entry
 * that starts open is the latest.
 */
const showMail = ({ to, subject, paragraphs, link, sentAt }: Mail, place: number) =>
  `<details${place === 0 ? ' open' : ''}>
    <summary><b>${escapeHtml(subject)}</b>
      <small><span>To ${escapeHtml(to)}</span><time datetime="${sentAt}">${when.format(new Date(sentAt))}</time></small></summary>
    <article>
      ${paragraphs.map((text) => `<p>${escapeHtml(text)}</p>`).join('')}
      ${link ? `<a href="${escapeHtml(link.url)}">${escapeHtml(link.label)}</a>` : ''}
    </article>
  </details>`;

/**
 * With no mails the joined string is empty, and the `||` puts the notice in its place.
 */
export const sendMailboxPage = ({ world, response }: Exchange) =>
  sendPage(
    response,
    'Mailbox',
    `${Style}<p>No e-mail leaves this machine. Whatever TAVRO sends, to anyone, arrives here.</p>
    ${mails(world).map(showMail).join('') || '<p class="empty">No mail yet.</p>'}
    <p><a href="/mailbox">Check for new mail</a></p>`,
  );
