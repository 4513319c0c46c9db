import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressGuard } from '@/components/PressGuard/PressGuard';
import { requestingSelector as isSendingDirectMessageSelector } from '@/features/directMessage/selectors';
import { likeRequested } from '@/features/like/actions';
import { isLikingSelector } from '@/features/like/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { PickupFooter } from '@/widgets/DailyPickup/PickupFooter';

import { askForDirectMessage } from './askForDirectMessage';
import { footerOf, type Circumstances } from './footerOf';
import { FooterGround } from './FooterGround';
import { FullSizeButton } from './FullSizeButton';
import { openChat } from './openChat';
import { PromoteLikeBalloon } from './PromoteLikeBalloon';
import { RegularSizeButton, type RegularSizeButtonProps } from './RegularSizeButton';
import { SelfMeetUpPostButton } from './SelfMeetUpPostButton';

export interface FooterButtonProps
  extends Omit<Circumstances, 'isVip'>, Omit<RegularSizeButtonProps, 'footer'> {
  /** As the list knows the member. */
  displayName?: string | null;
  age?: number | null;
  city?: string | null;
  genreName?: string;
}

const gap = 10 * unit;
/** From the middle of two round buttons to that of either. */
const halfPair = (40 * unit + gap) / 2;

const styles = StyleSheet.create({
  bar: { position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center' },
  buttons: { flexDirection: 'row', gap },
});

/** At the foot of another member's profile: the next step towards them. */
export function FooterButton(props: FooterButtonProps) {
  const { userId, displayName, age, city, genreId, genreName, transitionSource } = props;
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const isVip = useAppSelector((state) => myProfileSelector(state)?.isVip);
  const profile = useAppSelector(profileSelector(userId));
  const isLiking = useAppSelector(isLikingSelector(userId));
  const isSendingMessage = useAppSelector(isSendingDirectMessageSelector);
  const footer = footerOf(profile ?? {}, { ...props, isVip });

  if (footer === 'nothing') return null;
  if (footer === 'ownPost') return <SelfMeetUpPostButton />;
  const press = {
    message: () => openChat(userId, { userName: displayName, age, city, transitionSource, genreName }),
    match: () => dispatch(likeRequested(userId)),
    directMessage: () => askForDirectMessage(userId, profile?.likeRate, genreId),
  };
  return (
    <View pointerEvents="box-none" style={[styles.bar, { paddingBottom: bottom + 6 * unit }]}>
      {transitionSource !== TransitionSource.ProfileMovieGallery && <FooterGround />}
      {footer === 'message' || footer === 'match' || footer === 'directMessage' ? (
        <FullSizeButton
          kind={footer}
          disabled={footer === 'directMessage' && isLiking}
          loading={footer === 'match' ? isLiking : footer === 'directMessage' && isSendingMessage}
          onPress={press[footer]}
        />
      ) : footer === 'dailyPickup' ? (
        <View pointerEvents="box-none" style={styles.buttons}>
          <PickupFooter userId={userId} />
        </View>
      ) : (
        <>
          {(footer === 'like' || footer === 'likeWithMessage') && (
            <PromoteLikeBalloon tipAt={props.hideDirectMessageButton ? 0 : halfPair} />
          )}
          <View pointerEvents="box-none" style={styles.buttons}>
            <RegularSizeButton {...props} footer={footer} />
          </View>
        </>
      )}
      {/* A heart pressed twice would open what has taken its place: the form of a paid like. */}
      <PressGuard key={footer} />
    </View>
  );
}
