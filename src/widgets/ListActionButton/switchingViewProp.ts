/*
 * Decides what the button in a member's row says, how it looks and what pressing it dispatches.
 * The checks in switchingViewProp run from the strongest fact to the weakest and the first that
 * holds returns, so their order is the rule itself. Two small builders supply the filled and the
 * outlined look, and the branches add an action where there is one.
 */
import type { UnknownAction } from 'redux';

import type { GeneralProfileRecord, LikeAssociationWithUserRecord } from '@/api/profileRecords';
import { operateFavoriteRequested, Operator } from '@/features/favorite/actions';
import { freeLikeRequested } from '@/features/freeLike/actions';
import type { RelationType } from '@/features/freeLike/records';
import { likeRequested } from '@/features/like/actions';
import { changeLookAtMeFormVisible } from '@/features/lookAtMe/actions';
import { t } from '@/localization/translate';
import type { ColorName } from '@/theme/theme';

export const ButtonTypes = {
  Like: 'Like',
  LookAtMe: 'LookAtMe',
  YouSentLookAtMe: 'YouSentLookAtMe',
  Match: 'Match',
  SendMessage: 'SendMessage',
  CancelFavorite: 'CancelFavorite',
  ToPastMessages: 'ToPastMessages',
} as const;
/**
 * Derived from the object of the same name, so a kind added there belongs to the type at once.
 */
export type ButtonTypes = (typeof ButtonTypes)[keyof typeof ButtonTypes];

/** A listed member with what the list knows of the relation; a fact that is absent counts as no. */
export type ListedMember = Partial<GeneralProfileRecord & LikeAssociationWithUserRecord> &
  Pick<GeneralProfileRecord, 'userId' | 'name'> & {
    /**
     * Any non-empty value counts as a match; null and an empty string don't.
     */
    roomId?: string | null;
    likeRate?: number;
    /** The member blocks the reader. */
    incomingBlock?: boolean;
  };

export interface ButtonView {
  /**
   * Views for a match, a message, past messages or something already sent carry no action, so this
   * is what tells a caller which of them was pressed.
   */
  buttonType: ButtonTypes;
  text: string;
  textColor: ColorName;
  backgroundColor: ColorName;
  borderColor?: ColorName;
  /** What a press dispatches. */
  action?: UnknownAction;
}

/**
 * The key picks the text separately from the type, which lets one type carry different words:
 * YouSentLookAtMe is used for a sent free like too.
 */
const full = (buttonType: ButtonTypes, key: string, backgroundColor: ColorName) => ({
  buttonType,
  text: t(`commonUserListCell.buttons.${key}`),
  textColor: 'white' as const,
  backgroundColor,
});

const outlined = (buttonType: ButtonTypes, key: string, textColor: ColorName, borderColor?: ColorName) => ({
  buttonType,
  text: t(`commonUserListCell.buttons.${key}`),
  textColor,
  backgroundColor: 'white' as const,
  borderColor,
});

/** What the one button of a member's row offers: the next step from where the two members stand. */
export function switchingViewProp(
  member: ListedMember,
  freeLikeRelationType?: RelationType,
  shouldShowToPastMessagesButton = false,
): ButtonView {
  // Comes before every other check: where a free like is on offer, a room, a deletion or the past
  // messages flag changes nothing.
  if (freeLikeRelationType) {
    return member.outgoingLike
      ? outlined('YouSentLookAtMe', 'youSentFreeLike', 'lookAtMeRed', 'lookAtMeRed')
      : {
          ...full('Like', 'like', 'quorelPink'),
          action: freeLikeRequested([member.userId], freeLikeRelationType),
        };
  }
  if (shouldShowToPastMessagesButton) return outlined('ToPastMessages', 'delete', 'quorelPurple');
  // Has to precede the check for a room, or a member who has left would still be offered a
  // message.
  if (member.isDeletedUser) {
    return {
      ...outlined('CancelFavorite', 'cancelFavorite', 'darkGray', 'lightGray'),
      action: operateFavoriteRequested(Operator.Remove, member.userId),
    };
  }
  if (member.roomId) return full('SendMessage', 'sendMessage', 'quorelPurple');
  // Their like outweighs anything the reader has sent, so an incoming like together with an
  // outgoing super like still offers the match.
  if (member.incomingLike) return full('Match', 'match', 'quorelPink');
  // Checked before the plain like because both can be set, and the form must not be offered again
  // after it was used.
  if (member.outgoingSuperLike) {
    return outlined('YouSentLookAtMe', 'youSentLookAtMe', 'lookAtMeRed', 'lookAtMeRed');
  }
  if (member.outgoingLike) {
    const photo = member.profileImageUrl ? { uri: member.profileImageUrl } : undefined;
    return {
      ...full('LookAtMe', 'lookAtMe', 'lookAtMeRed'),
      action: changeLookAtMeFormVisible(member.userId, photo, member.gender),
    };
  }
  // Without a rate the like counts as 1 and keeps the plain text. A rate of 3 passes the test
  // below, and the later spread replaces that text with the one naming the rate.
  const { likeRate = 1 } = member;
  return {
    ...full('Like', 'like', 'quorelPink'),
    ...(likeRate > 1 && { text: t('commonUserListCell.buttons.likeWithRate', { likeRate }) }),
    action: likeRequested(member.userId),
  };
}
