import { existsSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { localDeployment } from './deployment';
import type { Route } from './kit/feature';
import { HttpError, send, sendFile } from './kit/http';
import { scriptJson } from './kit/page';
import { settings } from './kit/settings';

const ContentTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
};

/** Serves the browser build. The page learns this instance's addresses here, so one build serves them all. */
export const appRoute = (webDir: string): Route => ({
  name: 'app',
  method: 'GET',
  path: /^/,
  handle(exchange) {
    const { world, response, url } = exchange;
    const type = ContentTypes[extname(url.pathname)];
    if (type && url.pathname !== '/index.html') {
      const file = join(webDir, url.pathname);
      if (!existsSync(file)) throw new HttpError(404, 'No such file.');
      const hasHashInName = /^\/(_expo|assets)\//.test(url.pathname);
      const caching = hasHashInName ? 'public, max-age=31536000, immutable' : 'no-store';
      return sendFile(exchange, file, { 'Content-Type': type, 'Cache-Control': caching });
    }
    const values = {
      deployment: localDeployment(world.origin, world.webappOrigin),
      ...settings(world).build,
    };
    const script = `<script>globalThis.__TAVRO_BUILD__=${scriptJson(values)}</script>`;
    // The launch waits for this answer, which can travel while the application's script is still being read.
    const updateCheck = `<link rel="preload" as="fetch" crossorigin href="${values.deployment.shared.updatesUrl}/latest">`;
    // A link's secret stands in the page's address, which a browser would repeat with every request.
    response.setHeader('Referrer-Policy', 'strict-origin');
    send(
      response,
      200,
      'text/html',
      readFileSync(join(webDir, 'index.html'), 'utf8').replace(
        '<head>',
        (head) => head + script + updateCheck,
      ),
    );
  },
});
