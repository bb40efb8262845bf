import type { Exchange } from '../../kit/feature';
import { sendPage } from '../../kit/page';
import { bridgeScript } from './bridge.generated';

type Page = {
  title: string;
  /** HTML: escape what goes into it. */
  body: string;
  /** Has `tavro.start(load)`, `tavro.graphql(query, variables)` and `tavro.send(kind, data)`: see `browser/bridge.ts`. */
  script: string;
};

/** A page of the web application that can speak to the application around it. */
export function sendWebappPage({ world, response }: Exchange, { title, body, script }: Page) {
  response.setHeader('Content-Security-Policy', 'frame-ancestors http://localhost:* http://127.0.0.1:*');
  const bridge = `<script data-api="${world.origin}/core-bff-v2/">${bridgeScript}</script>`;
  sendPage(response, title, `${body}${bridge}<script type="module">${script}</script>`);
}
