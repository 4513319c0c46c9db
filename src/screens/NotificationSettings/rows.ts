/*
 * Holds the rows of the notification settings as plain data, in the order they appear on screen.
 * Push rows are filtered by the viewer's gender and country; the SMS and mail rows are the same
 * for everyone.
 */
import { Gender } from '@/api/gender';
import type { CountryCode } from '@/api/servers';
import { NotificationSettingsEnum as Id } from '@/features/notificationSettings/records';

interface Viewer {
  /**
   * While it is null, the rows meant for one gender stay hidden.
   */
  gender: Gender | null;
  /**
   * Undefined counts as a country other than 'ID'.
   */
  country: CountryCode | undefined;
}

interface Row {
  id: Id;
  /** Its text stands under this name below "settings.notificationSetting". */
  text: string;
  /**
   * A row without this is shown to everyone.
   */
  isShown?: (viewer: Viewer) => boolean;
}

/** Men are told of live casts, where the service has them. */
export const hearsOfLiveCasts = ({ gender, country }: Viewer) => gender === Gender.Man && country !== 'ID';

const push: readonly Row[] = [
  { id: Id.RelationPushNotify, text: 'GetLike' },
  { id: Id.MathPushNotify, text: 'Match' },
  { id: Id.MatchMessagePushNotify, text: 'Message' },
  { id: Id.VisitorPushNotify, text: 'UsersTail' },
  {
    id: Id.StartInstantDatePushNotify,
    text: 'StartInstantDatePushNotify',
    isShown: ({ gender }) => gender === Gender.Woman,
  },
  { id: Id.NotificationPushNotify, text: 'Other' },
  { id: Id.LivecastPushNotify, text: 'StartLiveCast', isShown: hearsOfLiveCasts },
];

/**
 * A woman gets six of the seven rows, a man in 'ID' five, and a man elsewhere six.
 */
export const pushRows = (viewer: Viewer) => push.filter(({ isShown }) => isShown?.(viewer) ?? true);

export const smsRows: readonly Row[] = [{ id: Id.SMSNotify, text: 'CampaignInformation' }];

export const mailRows: readonly Row[] = [
  { id: Id.RelationMailNotify, text: 'GetLike' },
  { id: Id.MathMailNotify, text: 'Match' },
  { id: Id.MatchMessageMailNotify, text: 'Message' },
  { id: Id.VisitorMailNotify, text: 'UsersTail' },
  { id: Id.NotificationMailNotify, text: 'Other' },
];
