/*
 * Serves the form on which a member says what they hear in a master. Its markup is built once,
 * when the module loads; a request adds only the asset's id, as a constant ahead of the script. In
 * the browser the script loads the name and sound of the master, then sends the chosen answers as
 * the input of the revision mutation. The keys of the questions and answers are therefore the
 * names that the mutation must know.
 */
import type { Route } from '../../kit/feature';
import { scriptJson } from '../../kit/page';
import { sendWebappPage } from '../webapp';

/** For each field of the revision: its heading, and what one may hear in it. */
const Questions = {
  loudness: ['Loudness', { tooQuiet: 'Too quiet', good: 'Good', tooLoud: 'Too loud' }],
  lows: ['Lows', { thin: 'Thin', good: 'Good', boomy: 'Boomy' }],
  mids: ['Mids', { weak: 'Weak', good: 'Good', muddy: 'Muddy' }],
  highs: ['Highs', { dull: 'Dull', good: 'Good', harsh: 'Harsh' }],
} as const;

/**
 * The radio buttons are transparent but cover their labels, so they still take clicks and keyboard
 * focus. The :has rules show on the label what is chosen or focused, which would otherwise be
 * invisible.
 */
const Style = `
  main { max-width: 512px; padding: 24px 16px 4px; }
  h1 { overflow-wrap: anywhere; }
  p { margin-bottom: 16px; }
  audio { width: 100%; height: 44px; color-scheme: dark; }
  audio::-webkit-media-controls-enclosure { background: #2c3c4d; }
  fieldset { margin: 16px 0; padding: 0; border: 0; }
  legend { padding: 0 0 8px; color: #adb7bf; font-size: 13px; line-height: 20px; }
  fieldset div { display: flex; border-radius: 20px; background: #2c3c4d; }
  label { position: relative; flex: 1; padding: 8px 0; border-radius: 20px; color: #adb7bf; text-align: center; }
  label:has(:checked) { background: #fff; color: #0c1b2b; }
  label:has(:focus-visible) { outline: 2px solid #32cbcb; }
  input { position: absolute; inset: 0; width: 100%; height: 100%; margin: 0; opacity: 0; cursor: pointer; }
  #failure { min-height: 12px; margin: 0; color: #ea5b70; }
  button:disabled { background: #2c3c4d; color: #6c7782; cursor: auto; }`;

/**
 * "Good" is chosen beforehand, so each field has a value from the start and the form data is
 * complete.
 */
const option = (field: string, [value, text]: [string, string]) =>
  `<label><input type="radio" name="${field}" value="${value}" ${value === 'good' ? 'checked' : ''}>${text}</label>`;

/**
 * Lows, for example, becomes one fieldset with the radio buttons thin, good and boomy. They share
 * the name "lows", which lets the browser allow one choice among them.
 */
const questions = Object.entries(Questions).map(
  ([field, [heading, answers]]) =>
    `<fieldset><legend>${heading}</legend><div>${Object.entries(answers)
      .map((answer) => option(field, answer))
      .join('')}</div></fieldset>`,
);

/**
 * The button starts disabled because the answers all start as good. The script also fills an h1,
 * which this markup lacks, so the surrounding page has to supply it.
 */
const Body = `<style>${Style}</style>
  <p>Tell us what you hear. The revision comes as a new master and costs no credit.</p>
  <audio controls controlslist="nodownload noplaybackrate" preload="metadata" aria-label="The master"></audio>
  <form>${questions.join('')}<p id="failure" role="alert"></p><button id="request" disabled>Request revision</button></form>`;

/**
 * Runs in the browser. There, request and failure are the elements with those ids, which browsers
 * expose as global names, so renaming an id breaks the script. While the mutation is under way the
 * form is inert, which prevents a second revision. An error unlocks it again; success leaves it
 * locked and navigates back.
 */
const Script = `
  const form = document.querySelector('form');
  const heard = () => Object.fromEntries(new FormData(form));
  const allowRequest = () => (request.disabled = Object.values(heard()).every((answer) => answer === 'good'));
  form.onchange = allowRequest;

  form.onsubmit = async (event) => {
    event.preventDefault();
    const input = { assetId, ...heard() };
    form.inert = request.disabled = true;
    failure.textContent = '';
    try {
      await tavro.graphql(
        'mutation createMasterRevision($input: CreateMasterRevisionInput!) { createMasterRevision(input: $input) { id } }',
        { input },
      );
    } catch {
      form.inert = request.disabled = false;
      failure.textContent = 'The revision could not be started. Please try again.';
      return;
    }
    await tavro.send('NavigateBack');
  };

  tavro.start(async () => {
    const { assetById: master } = await tavro.graphql(
      'query MasterToRevise($assetId: ID!) { assetById(assetId: $assetId) { name isMaster audioStream { urlMp3 } } }',
      { assetId },
    );
    if (!master?.isMaster) throw new Error('Only a master can be revised');
    document.querySelector('h1').textContent = master.name;
    if (master.audioStream?.urlMp3) document.querySelector('audio').src = master.audioStream.urlMp3;
  });`;

export const revisionPage: Route = {
  name: 'revisionPage',
  method: 'GET',
  path: /^\/library\/master-revision\/(?<assetId>[\w-]+)$/,
  // The constant has to stand before the script, which uses assetId. scriptJson writes the id as a
  // literal for use inside a script.
  handle: (exchange) =>
    sendWebappPage(exchange, {
      title: 'Revise master',
      body: Body,
      script: `const assetId = ${scriptJson(exchange.params.assetId)};${Script}`,
    }),
};
