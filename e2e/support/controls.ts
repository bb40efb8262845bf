import type { CDPSession, Page } from '@playwright/test';

export type Control = { name: string; isField: boolean; x: number; y: number };

const Roles = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch', 'slider', 'textbox', 'searchbox'];

/** What a finger can reach right now: in the window, and with nothing on top of it. */
export const reachableControls = (page: Page): Promise<Control[]> =>
  page.evaluate(
    (selector) =>
      [...document.querySelectorAll<HTMLElement>(selector)].flatMap((element) => {
        const { left, top, width, height } = element.getBoundingClientRect();
        const [x, y] = [left + width / 2, top + height / 2];
        if (!width || element.ariaDisabled === 'true' || !element.contains(document.elementFromPoint(x, y)))
          return [];
        const name = (element.ariaLabel ?? element.innerText).replace(/\s+/g, ' ').slice(0, 60);
        return [{ name, isField: element.matches('input, textarea'), x, y }];
      }),
    [...Roles.map((role) => `[role=${role}]`), 'button, input, textarea, [tabindex="0"]'].join(),
  );

/** Asked of the browser itself, which knows what a screen reader would say. Gives their markup. */
export async function namelessControls(browser: CDPSession) {
  const { nodes } = await browser.send('Accessibility.getFullAXTree');
  const nameless = nodes.filter(
    ({ ignored, role, name }) => !ignored && Roles.includes(role?.value) && !name?.value.trim(),
  );
  return Promise.all(
    nameless.map(({ backendDOMNodeId: backendNodeId, role }) =>
      browser.send('DOM.getOuterHTML', { backendNodeId }).then(
        ({ outerHTML }) => outerHTML.replace(/ (class|style)="[^"]*"/g, '').slice(0, 300),
        () => `a ${role?.value} that has gone meanwhile`,
      ),
    ),
  );
}
