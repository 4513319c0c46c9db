/** What the attribution service is told about the way from the first start to the first message. */
import { attribution } from '@/platform/attribution/attribution';
import { settings } from '@/platform/settings/settings';
import { getState } from '@/store/instance';

/** The service issues a token for each event; the build setting lists them as "StartUp:abc123,…". */
const { ADJUST_EVENTS = '' } = settings;
const tokens = new Map(
  ADJUST_EVENTS.split(',').map((entry) => entry.split(':') as [string, string | undefined]),
);
const token = (event: string) => tokens.get(event) ?? '';

export const AdjustTrackEventIdentifier = {
  StartUp: token('StartUp'),
  DoneMaleSmsAuthenticate: token('DoneMaleSmsAuthenticate'),
  DoneFemaleSmsAuthenticate: token('DoneFemaleSmsAuthenticate'),
  DoneMaleRegister: token('DoneMaleRegister'),
  DoneFemaleRegister: token('DoneFemaleRegister'),
  DoneSeniorMaleRegister: token('DoneSeniorMaleRegister'),
  SendFirstMessage: token('SendFirstMessage'),
} as const;

export function trackAdjustEvent(event: string): void {
  const { login, register, welcome } = getState();
  const userId = login.personalInfo?.id ?? register.userId;
  const country = welcome.status?.country_code;
  attribution.event(event, {
    ...(userId ? { user_id: String(userId) } : {}),
    ...(country ? { country_code: country } : {}),
  });
}
