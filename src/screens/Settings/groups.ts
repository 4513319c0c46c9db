import type { CountryCode } from '@/api/servers';
import { device } from '@/platform/device/device';
import { entryTo, leadsSomewhere, type Entry } from '@/routes/entryTo';
import { openHelp } from '@/routes/openHelp';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';

import { TestId } from './testId';

interface Row extends Entry {
  /** Its text is "settings.<name>.ScreenHeaderName". */
  name: string;
  testID?: string;
  isShown?: (country: CountryCode | undefined) => boolean;
}

const page = (name: keyof typeof WebPageDictionary) =>
  entryTo(RouteName.WebPage, { webPage: WebPageDictionary[name] });

/** In Indonesia members sign up by e-mail; the service knows no phone number of theirs. */
const hasPhoneNumber = (country: CountryCode | undefined) => country !== 'ID';

/** Older phones can't change the icon under which the client is started, and a browser has none. */
const canChangeIcon = () => device.os === 'ios' || (device.os === 'android' && device.osVersion >= 11);

/** The menu from top to bottom; each group's title is "settings.titles.<title>". */
const groups: readonly { title: string; rows: readonly Row[] }[] = [
  {
    title: 'ApplicationSettings',
    rows: [
      {
        name: 'editIcon',
        testID: TestId.EditYourIcon,
        ...entryTo(RouteName.EditIcon),
        isShown: canChangeIcon,
      },
      {
        name: 'accessibilitySetting',
        testID: TestId.AccessibilitySetting,
        ...entryTo(RouteName.AccessibilitySetting),
      },
    ],
  },
  {
    title: 'AccountSettings',
    rows: [
      {
        name: 'notificationSetting',
        testID: TestId.NotificationSettingButton,
        ...entryTo(RouteName.NotificationSettings),
      },
      { name: 'blockList', testID: TestId.BlockList, ...entryTo(RouteName.BlockList) },
      {
        name: 'passwordSetting',
        testID: TestId.PasswordChangeButton,
        ...entryTo(RouteName.ChangePassword),
      },
      {
        name: 'confirmPhoneNumber',
        testID: TestId.ConfirmPhoneNumber,
        ...entryTo(RouteName.ConfirmPhoneNumber),
        isShown: hasPhoneNumber,
      },
      {
        name: 'blockListPhoneNumber',
        testID: TestId.BlockPhone,
        ...entryTo(RouteName.BlockPhone),
        isShown: hasPhoneNumber,
      },
      { name: 'withdrawalList', testID: TestId.WithdrawalList, ...entryTo(RouteName.WithdrawalList) },
      {
        name: 'hiddenMessageList',
        testID: TestId.MessageHiddenUsers,
        ...entryTo(RouteName.MessageHiddenUsers),
      },
      {
        name: 'messageTemplateSetting',
        testID: TestId.MessageTemplateSettingButton,
        ...entryTo(RouteName.MessageTemplate, { type: 'edit' }),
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
        ...entryTo(RouteName.FootprintSetting),
      },
      {
        name: 'privateModeSetting',
        testID: TestId.PrivateModeSettingButton,
        ...entryTo(RouteName.PrivateMode),
      },
      { name: 'profileVisibilitySetting', ...entryTo(RouteName.ProfileVisibilitySetting) },
      {
        name: 'passcodeLockSetting',
        testID: TestId.PasscodeLockSettingButton,
        ...entryTo(RouteName.PasscodeLockSetting),
      },
    ],
  },
  {
    title: 'Supports',
    rows: [
      { name: 'quorePointLog', testID: TestId.PointHistoryCell, ...page('PointHistory') },
      { name: 'faq', testID: TestId.HelpCell, ...entryTo(RouteName.WebPage), open: openHelp },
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
      rows: rows.filter((row) => leadsSomewhere(row) && (row.isShown?.(country) ?? true)),
    }))
    .filter(({ rows }) => rows.length > 0);
