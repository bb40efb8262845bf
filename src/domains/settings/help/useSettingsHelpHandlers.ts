import { Config } from '#/foundation/config';
import { Languages } from '#/foundation/text';
import { SupportRequestPathname, getSupportLink } from '#/foundation/web';
import { openOutside } from '#/foundation/web/openOutside';

const openSupport = (pathname?: string) =>
  void openOutside(
    getSupportLink({ language: Languages.English, origin: Config.supportUrlOrigin, pathname }),
  );

export const useSettingsHelpHandlers = () => ({
  handleFAQ: () => openSupport(),
  handleCustomerSupport: () => openSupport(SupportRequestPathname),
});
