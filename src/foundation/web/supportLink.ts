import { Config } from '#/foundation/config';
import { Languages } from '#/foundation/text';

export const TavroSupportOrigin = Config.supportUrlOrigin;
export const SupportRequestPathname = '/requests/new';

type Target = { language: Languages; origin: string; pathname?: string };

/** An address of the help centre. Other centres than ours share only the contact form's path with it. */
export function getSupportLink({ language, origin, pathname = '/' }: Target) {
  const home = `${origin}/hc/${language === Languages.English ? 'en-us' : language}`;
  if (origin === TavroSupportOrigin) return home + pathname;
  return pathname.includes(SupportRequestPathname) ? home + SupportRequestPathname : home;
}
