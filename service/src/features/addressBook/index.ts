import type { PhoneContact } from '../../../../src/platform/contacts/types';
import type { Exchange, Feature } from '../../kit/feature';
import { HttpError, readForm, redirect, sendJson } from '../../kit/http';
import { sendPage } from '../../kit/page';
import { defineMemory } from '../../kit/world';

const Accesses = { granted: 'Allow', refused: 'Ask every time', refusedForGood: 'Don’t allow' };
type Access = keyof typeof Accesses;

const device = defineMemory((): { access: Access } => ({ access: 'granted' }));

const Entries: [name: string | undefined, ...emails: string[]][] = [
  ['Amara Osei', 'amara.osei@example.com'],
  ['Ann Sommer', 'ann-sommer@example.com'],
  ['Backline Hire'],
  ['Cleo Marsh', 'cleo-marsh@example.com'],
  ['Dentist'],
  ['JUNO (synths)', 'juno@example.com', 'booking.juno@example.com'],
  ['Marco Bellini', 'marco.bellini@example.com'],
  ['Mum', 'helen.rivers@example.com'],
  ['Piano tuner Walt', 'walt.tunes@example.com'],
  [undefined, 'tickets@example.com'],
];

const contacts = Entries.map(([name, ...emails], index): PhoneContact => ({
  id: String(index + 1),
  name,
  emails: emails.map((email) => ({ email })),
}));

function askPermission({ world, response }: Exchange) {
  const { access } = device(world);
  sendJson(response, { granted: access === 'granted', canAskAgain: access !== 'refusedForGood' });
}

function readContacts({ world, response }: Exchange) {
  if (device(world).access !== 'granted') throw new HttpError(403, 'No permission to read the contacts.');
  sendJson(response, contacts);
}

function showSettings({ world, response }: Exchange) {
  const buttons = Object.entries(Accesses).map(([access, label]) => {
    const look = access === device(world).access ? 'aria-pressed="true"' : 'class="quiet"';
    return `<button name="access" value="${access}" ${look}>${label}</button>`;
  });
  sendPage(
    response,
    'Phone settings',
    `<p>May TAVRO read your contacts?</p><form method="post">${buttons.join('')}</form>`,
  );
}

async function changeSettings({ world, request, response, url }: Exchange) {
  const access = (await readForm(request)).get('access') ?? '';
  if (Object.hasOwn(Accesses, access)) device(world).access = access as Access;
  redirect(response, url.pathname);
}

/** The phone's contacts with their permission, for the application in a browser. */
export const addressBook = {
  webappRoutes: [
    { name: 'contactsPermission', method: 'GET', path: '/device/contacts/permission', handle: askPermission },
    { name: 'contacts', method: 'GET', path: '/device/contacts', handle: readContacts },
    { name: 'deviceSettings', method: 'GET', path: '/device/settings', handle: showSettings },
    { name: 'deviceSettings', method: 'POST', path: '/device/settings', handle: changeSettings },
  ],
  controls: {
    setContactsAccess: (world, { access }: { access: Access }) => void (device(world).access = access),
  },
} satisfies Feature;
