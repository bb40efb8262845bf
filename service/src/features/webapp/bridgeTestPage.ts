/*
 * Serves a page for trying out the bridge between a web page and the application around it.
 * `handle` builds one outside address and puts it into the link in `body` and into the data of the
 * `NavigateToUrl` button. `sendWebappPage` adds the `tavro` global that the scripts call.
 */
import type { Route } from '../../kit/feature';
import { scriptJson } from '../../kit/page';
import { sendWebappPage } from './sendWebappPage';

/**
 * The three links lead to a page under the same path, to one outside it, and to the application's
 * own scheme.
 */
const body = (outside: string) => `
  <style>main { padding: 16px } button { margin: 6px 0; padding: 6px } a { margin-right: 16px }</style>
  <p><span id="greeting">Nobody is known here.</span><br><output id="answer">Nothing asked yet.</output></p>
  <p>
    <a href="/bridge-test/second">Inside link</a><a href="${outside}">Outside link</a><a href="tavro://settings">Application link</a>
  </p>`;

/**
 * Makes its buttons from the event types in `tavro`, so a new type gets one by itself, without
 * data unless `data` names it. `answer` is the element with that id, which browsers offer as a
 * global. A text in reply is shown just as `a text`, and a failure shows its message.
 */
const buttonsScript = (outside: string) => `
  const data = ${scriptJson({
    InitFailed: 'The page could not start',
    NavigateToUrl: outside,
    NavigateToMobileScreen: { screen: 'Home', params: { screen: 'Library' } },
  })};
  for (const kind in tavro.TavroMobileEventType) {
    const button = Object.assign(document.createElement('button'), { className: 'quiet', textContent: kind });
    document.querySelector('main').append(button);
    const show = (text) => (answer.textContent = kind + ': ' + text);
    const describe = (value) => (typeof value === 'string' ? 'a text' : (value ?? 'answered'));
    button.onclick = () => tavro.send(kind, data[kind]).then(describe, (error) => error.message).then(show);
  }`;

const StartScript = `
  tavro.start(async () => {
    const { currentUser } = await tavro.graphql('query PageUser { currentUser { displayName } }');
    greeting.textContent = 'Hello ' + currentUser.displayName + ', from ' + window.authProvider + '.';
  });`;

/** A button for every kind of request. Under `/bridge-test/silent` it never reports that it has loaded. */
export const bridgeTestPage: Route = {
  name: 'bridgeTestPage',
  method: 'GET',
  path: /^\/bridge-test\/(?<mode>\w+)$/,
  handle(exchange) {
    const { world, params } = exchange;
    // Another origin, with the allowed path in it: a gate that only searched the address would let it in.
    const outside = `${world.origin}/outside?from=bridge-test/`;
    sendWebappPage(exchange, {
      title: `Bridge test: ${params.mode}`,
      body: body(outside),
      script: buttonsScript(outside) + (params.mode === 'silent' ? '' : StartScript),
    });
  },
};
