import { Gender } from '@/api/gender';
import type { UserSendingMessageCondition } from '@/features/chat/records';
import type { MyProfile } from '@/features/mainUserProfile/records';

/** What a member still has to do before a text or a photo goes out; "pass" is nothing, "wait" until more is known. */
export type Gate = 'pass' | 'wait' | 'confirm' | 'age' | 'plan';

interface Sending {
  me: Pick<MyProfile, 'gender' | 'noChargingMember' | 'ageConfirmedAt'>;
  isOfficialUser?: boolean;
  /** How a man pays for messages; nothing before the service has said it. */
  condition?: UserSendingMessageCondition | null;
  /** How many messages the member has sent into the room; nothing before its first page is there. */
  ownCount?: number;
  /** Something in the input may have arrived already. */
  isUnsure?: boolean;
  /** The member has been asked, and pays. */
  isAgreed?: boolean;
}

/**
 * Everybody shows their age first. Men write one message for nothing; then they need a plan, or pay for each
 * message, and who pays by message is asked for nothing else.
 */
export function checkSendGate({
  me,
  isOfficialUser,
  condition,
  ownCount,
  isUnsure,
  isAgreed,
}: Sending): Gate {
  const isCharged = me.gender === Gender.Man && !isOfficialUser;
  if (isUnsure || (isCharged && (condition === undefined || ownCount === undefined))) return 'wait';
  const hasWritten = Boolean(ownCount);
  if (isCharged && condition && hasWritten) return condition.askEveryTime && !isAgreed ? 'confirm' : 'pass';
  if (!me.ageConfirmedAt) return 'age';
  return isCharged && me.noChargingMember && hasWritten ? 'plan' : 'pass';
}
