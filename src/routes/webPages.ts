import { Gender } from '@/api/gender';
import { t } from '@/localization/translate';
import { settings } from '@/platform/settings/settings';

import { deepLinkScheme, isOnServiceDomain, siteOf } from './serviceAddress';

export interface WebPage {
  title: string;
  /** The page's path on the service's web site, exactly as the site spells it. */
  path: string;
}

export const page = (titleKey: string, path: string): WebPage => ({
  // Looked up at each reading, so that the title follows the language.
  get title() {
    return t(titleKey);
  },
  path,
});

const points = (productId: string) =>
  page('webPage.PurchasePoints', `/purchase?product_id=${productId}&type=point`);

export const WebPageDictionary = {
  Support: page('webPage.Support', '/webpages/support'),
  Contact: page('webPage.Contact', '/webpages/contact'),
  Company: page('webPage.Company', '/webpages/company'),
  Rule: page('webPage.Rule', '/webpages/rule'),
  PrivacyPolicy: page('webPage.PrivacyPolicy', '/webpages/privacy_policy'),
  SpecificBusinessDeal: page('webPage.SpecificBusinessDeal', '/webpages/specific_business_deal'),
  FundSettlement: page('webPage.FundSettlement', '/webpages/fund_settlement'),
  PointHistory: page('webPage.PointHistory', '/webpages/point_history'),
  BillingSettings: page('webPage.BillingSettings', '/users/configuration/creditcard_subscription'),
  Boost: page('webPage.Boost', '/webpages/boost'),
  ViolationCheck: page('webPage.ViolationCheck', '/users/scouters/violation_check'),
  HowToWriteIntroduction: page(
    'editUserProfile.editIntroduction.HowToWriteTitle',
    '/webpages/how_to_%20self_introiduction',
  ),
  LiveRules: page('live.caution.WebViewTitle', '/webpages/live_role'),
  HowToUsePoints: page('webPage.HowToUsePoints', '/webpages/buy_points_how_to'),
  InstantDateForFemale: page('webPage.InstantDate', '/webpages/right_now_help_female'),
  InstantDateForMale: page('webPage.InstantDate', '/webpages/right_now_help_man'),
  SeeMorePrivateMode: page('webPage.PrivateMode', '/webpages/privatemode'),
  InstantDatePlan: page('webPage.InstantDatePlan', '/webpages/instant_date_plan'),
  PurchasePoints30: points(settings.PRODUCT_ID_POINTS_30),
  PurchasePoints50: points(settings.PRODUCT_ID_POINTS_50),
  PurchasePoints100: points(settings.PRODUCT_ID_POINTS_100),
  VipPresents1n: page('webPage.VipPresents1n', '/webpages/vip_presents_1-n'),
  Question: page('webPage.Help', '/webpages/question'),
  GiftTicketsReceipt: page('webPage.DefaultHeaderTitle', '/gift_tickets/receipt'),
  Footprint: page('settings.footprintSetting.ScreenHeaderName', '/webpages/footprint'),
  ProfileVisibilitySetting: page(
    'settings.profileVisibilitySetting.ScreenHeaderName',
    '/webpages/disclosure_range',
  ),
} as const;

export const LiveHelpWebPage = (gender?: Gender): WebPage => ({
  title: t('liveHelp.ScreenHeaderName'),
  path: gender === Gender.Man ? '/webpages/about_live_male' : '/webpages/about_live_female',
});

export type ExtraParams = Record<string, string | number | boolean | null | undefined>;

const encoded = (params: ExtraParams) =>
  Object.entries(params)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value ?? '')}`)
    .join('&');

/** The full address of a page on the web site that belongs to an API address. */
export function WebPageURI(
  apiUrl: string,
  { path }: WebPage,
  platform: string,
  params: ExtraParams = {},
): string {
  const extra = encoded(params);
  return `${siteOf(apiUrl)}${path}${path.includes('?') ? '&' : '?'}${extra && `${extra}&`}preview=${platform}`;
}

/** Tells the service where a link was tapped, if the link leads to one of its pages. */
export function urlWithExtraParams(link: string, params: ExtraParams = {}): string {
  const extra = encoded(params);
  if (!extra) return link;
  if (link.startsWith(deepLinkScheme)) {
    const [, before, address, title = ''] =
      /^(quorel:\/\/open-webview(?:-pay)?\/)([^/]*)(\/.*)?$/.exec(link) ?? [];
    if (before === undefined || address === undefined) return link;
    // The page's address is one encoded segment, so its query begins with an encoded "?".
    return `${before}${address}${address.includes('%3F') ? '%26' : '%3F'}${extra}${title}`;
  }
  return isOnServiceDomain(link) ? `${link}${link.includes('?') ? '&' : '?'}${extra}` : link;
}
