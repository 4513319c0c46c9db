import type { CountryCode } from '@/api/servers';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { helpLinkUrl } from '@/routes/serviceAddress';
import { WebPageDictionary } from '@/routes/webPages';
import { getState } from '@/store/instance';

import { TestId } from './testId';

interface Row {
  /** Its text is "settings.<name>.ScreenHeaderName". */
  name: string;
  testID?: string;
  open: () => void;
  isShown?: (country: CountryCode | undefined) => boolean;
}

const screen = (name: RouteName) => () => navigateTo(name);
const page = (name: keyof typeof WebPageDictionary) => () =>
  navigateTo(RouteName.WebPage, { webPage: WebPageDictionary[name] });

const openHelp = () => {
  if (getState().foregroundValidation.isPear || !helpLinkUrl) page('Question')();
  else navigateTo(RouteName.WebPage, { url: helpLinkUrl });
};

/** In Indonesia members sign up by e-mail; the service knows no phone number of theirs. */
const hasPhoneNumber = (country: CountryCode | undefined) => country !== 'ID';

/** The menu from top to bottom; each group's title is "settings.titles.<title>". */
export const groups: readonly { title: string; rows: readonly Row[] }[] = [
  {
    title: 'ApplicationSettings',
    rows: [
      {
        name: 'accessibilitySetting',
        testID: TestId.AccessibilitySetting,
        open: screen(RouteName.AccessibilitySetting),
      },
    ],
  },
  {
    title: 'AccountSettings',
    rows: [
      {
        name: 'passwordSetting',
        testID: TestId.PasswordChangeButton,
        open: screen(RouteName.ChangePassword),
      },
      {
        name: 'confirmPhoneNumber',
        testID: TestId.ConfirmPhoneNumber,
        open: screen(RouteName.ConfirmPhoneNumber),
        isShown: hasPhoneNumber,
      },
    ],
  },
  {
    title: 'PaymentInformation',
    rows: [
      { name: 'subscriptionSetting', testID: TestId.BillingSettingsCell, open: page('BillingSettings') },
    ],
  },
  {
    title: 'Supports',
    rows: [
      { name: 'quorePointLog', testID: TestId.PointHistoryCell, open: page('PointHistory') },
      { name: 'faq', testID: TestId.HelpCell, open: openHelp },
      { name: 'forSafetyUse', testID: TestId.SupportCell, open: page('Support') },
      { name: 'contact', testID: TestId.ContactCell, open: page('Contact') },
    ],
  },
  {
    title: 'Other',
    rows: [
      { name: 'company', testID: TestId.CompanyCell, open: page('Company') },
      { name: 'termOfUse', testID: TestId.RuleCell, open: page('Rule') },
      { name: 'privacyPolicy', testID: TestId.PrivacyPolicyCell, open: page('PrivacyPolicy') },
      {
        name: 'specifiedCommercialTransactionsAct',
        testID: TestId.SpecificBusinessDealCell,
        open: page('SpecificBusinessDeal'),
      },
      { name: 'paymentServicesAct', testID: TestId.FundSettlementCell, open: page('FundSettlement') },
    ],
  },
];
