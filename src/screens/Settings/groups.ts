import type { CountryCode } from '@/api/servers';
import { device } from '@/platform/device/device';
import { navigateTo } from '@/routes/navigateTo';
import { isKnownRoute } from '@/routes/knownRoutes';
import { openHelp } from '@/routes/openHelp';
import type { ParamsOf } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';

import { TestId } from './testId';

interface Row {
  /** Its text is "settings.<name>.ScreenHeaderName". */
  name: string;
  testID?: string;
  open: () => void;
  /** The screen that it opens: a row to one that the client hasn't is left out. */
  route: RouteName;
  isShown?: (country: CountryCode | undefined) => boolean;
}

const screen = <Name extends RouteName>(route: Name, ...params: ParamsOf<Name>) => ({
  route,
  open: () => navigateTo(route, ...params),
});
const page = (name: keyof typeof WebPageDictionary) =>
  screen(RouteName.WebPage, { webPage: WebPageDictionary[name] });

/** In Indonesia members sign up by e-mail; the service knows no phone number of theirs. */
const hasPhoneNumber = (country: CountryCode | undefined) => country !== 'ID';

/** Older ones can't change the icon under which the client is started. */
const canChangeIcon = () => device.os !== 'android' || device.osVersion >= 11;

/** The menu from top to bottom; each group's title is "settings.titles.<title>". */
const groups: readonly { title: string; rows: readonly Row[] }[] = [
  {
    title: 'ApplicationSettings',
    rows: [
      {
        name: 'editIcon',
        testID: TestId.EditYourIcon,
        ...screen(RouteName.EditIcon),
        isShown: canChangeIcon,
      },
      {
        name: 'accessibilitySetting',
        testID: TestId.AccessibilitySetting,
        ...screen(RouteName.AccessibilitySetting),
      },
    ],
  },
  {
    title: 'AccountSettings',
    rows: [
      {
        name: 'notificationSetting',
        testID: TestId.NotificationSettingButton,
        ...screen(RouteName.NotificationSettings),
      },
      { name: 'blockList', testID: TestId.BlockList, ...screen(RouteName.BlockList) },
      {
        name: 'passwordSetting',
        testID: TestId.PasswordChangeButton,
        ...screen(RouteName.ChangePassword),
      },
      {
        name: 'confirmPhoneNumber',
        testID: TestId.ConfirmPhoneNumber,
        ...screen(RouteName.ConfirmPhoneNumber),
        isShown: hasPhoneNumber,
      },
      {
        name: 'blockListPhoneNumber',
        testID: TestId.BlockPhone,
        ...screen(RouteName.BlockPhone),
        isShown: hasPhoneNumber,
      },
      { name: 'withdrawalList', testID: TestId.WithdrawalList, ...screen(RouteName.WithdrawalList) },
      {
        name: 'hiddenMessageList',
        testID: TestId.MessageHiddenUsers,
        ...screen(RouteName.MessageHiddenUsers),
      },
      {
        name: 'messageTemplateSetting',
        testID: TestId.MessageTemplateSettingButton,
        ...screen(RouteName.MessageTemplate, { type: 'edit' }),
      },
    ],
  },
  {
    title: 'PaymentInformation',
    rows: [{ name: 'subscriptionSetting', testID: TestId.BillingSettingsCell, ...page('BillingSettings') }],
  },
  {
    title: 'PrivacyInformation',
    rows: [
      {
        name: 'footprintSetting',
        testID: TestId.FootprintSettingButton,
        ...screen(RouteName.FootprintSetting),
      },
      {
        name: 'privateModeSetting',
        testID: TestId.PrivateModeSettingButton,
        ...screen(RouteName.PrivateMode),
      },
      { name: 'profileVisibilitySetting', ...screen(RouteName.ProfileVisibilitySetting) },
      {
        name: 'passcodeLockSetting',
        testID: TestId.PasscodeLockSettingButton,
        ...screen(RouteName.PasscodeLockSetting),
      },
    ],
  },
  {
    title: 'Supports',
    rows: [
      { name: 'quorePointLog', testID: TestId.PointHistoryCell, ...page('PointHistory') },
      { name: 'faq', testID: TestId.HelpCell, ...screen(RouteName.WebPage), open: openHelp },
      { name: 'forSafetyUse', testID: TestId.SupportCell, ...page('Support') },
      { name: 'contact', testID: TestId.ContactCell, ...page('Contact') },
    ],
  },
  {
    title: 'Other',
    rows: [
      { name: 'company', testID: TestId.CompanyCell, ...page('Company') },
      { name: 'termOfUse', testID: TestId.RuleCell, ...page('Rule') },
      { name: 'privacyPolicy', testID: TestId.PrivacyPolicyCell, ...page('PrivacyPolicy') },
      {
        name: 'specifiedCommercialTransactionsAct',
        testID: TestId.SpecificBusinessDealCell,
        ...page('SpecificBusinessDeal'),
      },
      { name: 'paymentServicesAct', testID: TestId.FundSettlementCell, ...page('FundSettlement') },
    ],
  },
];

/** What this member can open now; a group without rows is no group. */
export const shownGroups = (country: CountryCode | undefined) =>
  groups
    .map(({ title, rows }) => ({
      title,
      rows: rows.filter(({ route, isShown }) => isKnownRoute(route) && (isShown?.(country) ?? true)),
    }))
    .filter(({ rows }) => rows.length > 0);
