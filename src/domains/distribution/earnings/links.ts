import { Config } from '#/foundation/config';
import { Languages } from '#/foundation/text';
import { getSupportLink } from '#/foundation/web';
import { openOutside } from '#/foundation/web/openOutside';

const openHelp = (pathname: string) =>
  openOutside(getSupportLink({ language: Languages.English, origin: Config.supportUrlOrigin, pathname }));

export const openEarningsArticle = () => openHelp('/articles/when-do-i-get-my-money');

export const openRoyaltiesHelp = () => openHelp('/sections/royalty-payments-and-tax-information');

// Payouts exist only in production, whose web application is the one that links open this one from.
export const openWithdrawalsPage = () =>
  openOutside(`${Config.appDeepLinkDomains[0]}/releases/earnings/withdrawals`);
