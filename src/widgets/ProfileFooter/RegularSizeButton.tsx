import type { ImageSourcePropType } from 'react-native';

import letter from '@assets/icons/profile-detail/letter.webp';
import arrowLetter from '@assets/icons/profile-detail/arrow-letter.webp';

import { CircleButton } from '@/components/CircleButton/CircleButton';
import { LikeButton } from '@/components/LikeButton/LikeButton';
import { requestingSelector as isSendingDirectMessageSelector } from '@/features/directMessage/selectors';
import { freeLikeRequested } from '@/features/freeLike/actions';
import type { RelationType } from '@/features/freeLike/records';
import { isFreeLikingSelector } from '@/features/freeLike/selectors';
import { changeLikeWithMessageFormVisible, likeRequested } from '@/features/like/actions';
import { isLikingSelector } from '@/features/like/selectors';
import { changeLookAtMeFormVisible } from '@/features/lookAtMe/actions';
import { isSuperLikingSelector } from '@/features/lookAtMe/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { askForDirectMessage } from './askForDirectMessage';
import type { Footer } from './footerOf';
import { stayHere } from './stayHere';

export interface RegularSizeButtonProps {
  footer: Footer;
  userId: number;
  /** What stands between the two isn't known yet. */
  loading?: boolean;
  transitionSource?: TransitionSource;
  freeLikeRelationType?: RelationType;
  genreId?: number;
  mainImageUrl?: ImageSourcePropType;
  hideDirectMessageButton?: boolean;
  /** Takes the place of the one in the profile. */
  likeRateAtMovieView?: number;
}

/** Two round buttons: a message at once, and the next kind of like. */
export function RegularSizeButton(props: RegularSizeButtonProps) {
  const { footer, userId, loading = false, genreId, mainImageUrl, freeLikeRelationType } = props;
  const dispatch = useAppDispatch();
  const profile = useAppSelector(profileSelector(userId));
  const isLiking = useAppSelector(isLikingSelector(userId));
  const isFreeLiking = useAppSelector(isFreeLikingSelector(userId));
  const isSuperLiking = useAppSelector(isSuperLikingSelector(userId));
  const isSendingMessage = useAppSelector(isSendingDirectMessageSelector);
  const { gender, likeRate = 1 } = profile ?? {};

  const openForm = (open: typeof changeLookAtMeFormVisible | typeof changeLikeWithMessageFormVisible) => {
    stayHere();
    dispatch(open(userId, mainImageUrl, gender, genreId));
  };
  const isFirstLike = props.transitionSource === TransitionSource.ForceRecommend;
  const like = () =>
    dispatch(isFirstLike ? freeLikeRequested([userId], freeLikeRelationType) : likeRequested(userId));

  const cantLike = loading || isSendingMessage;
  return (
    <>
      {!props.hideDirectMessageButton && (
        <CircleButton
          icon={letter}
          name={t('profileDetail.buttons.DirectMessage')}
          disabled={loading || isLiking || isSuperLiking}
          loading={isSendingMessage}
          onPress={() => askForDirectMessage(userId, likeRate, genreId)}
        />
      )}
      {footer === 'lookAtMe' || footer === 'lookAtMeSent' ? (
        <CircleButton
          icon={arrowLetter}
          name={t(`commonUserListCell.buttons.${footer === 'lookAtMe' ? 'lookAtMe' : 'youSentLookAtMe'}`)}
          done={footer === 'lookAtMeSent'}
          disabled={cantLike}
          loading={isSuperLiking}
          onPress={() => openForm(changeLookAtMeFormVisible)}
        />
      ) : (
        <LikeButton
          withMessage={footer === 'likeWithMessage'}
          rate={props.likeRateAtMovieView || (freeLikeRelationType ? 1 : likeRate)}
          disabled={cantLike || (isFirstLike && profile?.hasOutgoingLike)}
          loading={isLiking || isFreeLiking}
          onPress={footer === 'likeWithMessage' ? () => openForm(changeLikeWithMessageFormVisible) : like}
        />
      )}
    </>
  );
}
