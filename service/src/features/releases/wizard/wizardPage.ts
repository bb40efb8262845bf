import type { Route } from '../../../kit/feature';
import { scriptJson } from '../../../kit/page';
import { sendWebappPage } from '../../webapp';
import { Script } from './script';
import { Style } from './style';

const body = (helpCentre: string) => `<style>${Style}</style>
  <header>
    <div><h2 id="heading">New release</h2><button id="leave" class="text">Save and close</button></div>
    <ol id="steps"><li>Tracks</li><li>Details</li><li>Review</li></ol>
  </header>
  <div id="content">
    <p id="issue" class="notice" hidden></p>
    <section>
      <h3>Your tracks</h3>
      <p id="tracksHint"></p>
      <ol id="tracks" class="rows" aria-label="Tracks"></ol>
      <button id="addTrack" class="quiet">Add a track</button>
      <button id="toLibrary" class="text" hidden>Upload one in your library</button>
    </section>
    <section>
      <h3>Release details</h3>
      <div class="cover"><img alt="Artwork"><button id="newCover" class="quiet">New artwork</button></div>
      <form id="details">
        <label>Release title<input name="releaseTitle" maxlength="255" required pattern=".*\\S.*" autocomplete="off"></label>
        <label>Primary artist<input name="artist" maxlength="255" required pattern=".*\\S.*" autocomplete="off"></label>
        <label id="dateField">Release date (empty: as soon as possible)<input name="date" type="date"></label>
        <label class="check"><input name="hasCoverSong" type="checkbox">It contains a cover song</label>
      </form>
    </section>
    <section>
      <h3>Ready to go?</h3>
      <div class="cover card"><img alt=""><div><strong id="summaryTitle"></strong><p id="summary"></p></div></div>
      <p>Our team checks every release before it goes to 150+ stores. We tell you as soon as that is done.</p>
      <p><a href="${helpCentre}/articles/when-do-i-get-my-money">When do I get my money?</a></p>
      <button id="help" class="text">Contact support</button>
    </section>
    <section class="done">
      <img alt=""><h3>Submitted for review</h3>
      <p>We’ll notify you as soon as it is approved.</p>
    </section>
  </div>
  <footer>
    <p id="failure" role="alert"></p>
    <div><button id="previous" class="quiet">Back</button><button id="next">Continue</button></div>
  </footer>
  <dialog id="picker" aria-label="Your library">
    <form method="dialog"><h3>Your library</h3><button class="text">Cancel</button></form>
    <ul id="choices" class="rows"></ul>
  </dialog>`;

export const wizardPage: Route = {
  name: 'wizardPage',
  method: 'GET',
  path: /^\/releases\/wizard\/(?<id>[\w-]+)\/step-tracks$/,
  handle(exchange) {
    const helpCentre = `${exchange.world.origin}/hc/en-us`;
    sendWebappPage(exchange, {
      title: 'Release wizard',
      body: body(helpCentre),
      script: `const { id, helpCentre } = ${scriptJson({ id: exchange.params.id, helpCentre })};${Script}`,
    });
  },
};
