/*
 * Gives men the button for an instant date, and renders nothing for others. What the store knows
 * of his offer picks the face: a skeleton, a running offer with its timer, or a way to the form. A
 * running offer opens a modal with its details, whose open state is kept here beside a copy of the
 * last offer. When the offer leaves the store, the modal closes, and a successful end is announced
 * in an alert.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import lock from '@assets/icons/meet-up-post/instant_date_lock.webp';
import gradientClock from '@assets/icons/meet-up-post/instant-date-clock-gradient.webp';
import yellowClock from '@assets/icons/meet-up-post/instant-date-clock-yellow.webp';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { balanced, balancedStyle } from '@/components/balanced';
import { GradientText } from '@/components/GradientText/GradientText';
import { Image } from '@/components/Image/Image';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { Text } from '@/components/Text/Text';
import { useNews } from '@/components/useNews';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import {
  fetchInstantDateMeRequested,
  resetEndInstantDateSucceeded,
} from '@/features/meetUp/instantDates/actions';
import {
  endInstantDateSucceededSelector,
  fetchInstantDateMeFailedSelector,
  instantDateMeSelector,
} from '@/features/meetUp/instantDates/selectors';
import { instantDateFreeSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { faceHeight, RecruitFace } from '../RecruitFace';

import { InstantDateMeModal } from './InstantDateMeModal';
import { MeetUpTimer } from './MeetUpTimer';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The badge is placed absolutely with negative offsets, so it hangs over the top left corner
 * without taking room from the label. Tabular figures are equally wide, which keeps the remaining
 * time from jittering as it counts.
 */
const styles = StyleSheet.create({
  place: { flex: 1, flexDirection: 'row' },
  skeleton: { flex: 1 },
  shrinking: { flexShrink: 1 },
  icon: { width: 11 * unit, height: 11 * unit },
  label: {
    flexShrink: 1,
    color: colors.white.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  long: { fontSize: fontSizes.smaller.pixels },
  timer: { fontSize: fontSizes.large.pixels, fontVariant: ['tabular-nums'] },
  badge: { position: 'absolute', top: -4 * unit, left: -2 * unit, width: 22 * unit, height: 10 * unit },
});

const purple = [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex] as const;
const red = [colors.buttonRed.hex, colors.buttonRed.hex] as const;

/**
 * Each look of NewOffer leads here, the locked one included: the lock changes how the button
 * looks, not where it goes.
 */
const openForm = () => navigateTo(RouteName.InstantDatePost);

/** The one that runs, with the time it has left. */
function RunningOffer({ onPress }: { onPress: () => void }) {
  // Needed for the timer, which gets a callback that requests his offer anew. The button's
  // accessible name leaves the ticking time out.
  const dispatch = useAppDispatch();
  return (
    <RecruitFace
      name={`${t('instantDate.MeetByInstantDate')}: ${t('instantDate.Recruiting')}`}
      gradient={purple}
      onPress={onPress}
    >
      <Image source={yellowClock} style={styles.icon} />
      <View>
        <Text style={styles.label}>{t('instantDate.Recruiting')}</Text>
        <Text style={styles.label}>
          {t('instantDate.Remain')}{' '}
          <Text style={[styles.label, styles.timer]}>
            <MeetUpTimer fetchInstantDateMeRequested={() => dispatch(fetchInstantDateMeRequested())} />
          </Text>
        </Text>
      </View>
    </RecruitFace>
  );
}

/** The way to the form; its look says what an offer takes. */
function NewOffer({ isOpen, isFree }: { isOpen: boolean; isFree: boolean }) {
  const label = t('instantDate.MeetByInstantDate');
  // Both looks share this arrangement of icon and text; they differ in what they pass in.
  const face = (icon: ImageSourcePropType, text: ReactNode) => (
    <>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      {text}
    </>
  );
  // This look comes first, so isFree has no effect on an open offer: neither the badge nor the red
  // face appears.
  if (isOpen) {
    return (
      <RecruitFace name={label} gradient={purple} isRimmed onPress={openForm}>
        {face(
          gradientClock,
          // On phones the text itself, being a mask, doesn't shrink beside the clock.
          <View style={styles.shrinking}>
            <GradientText colors={purple} numberOfLines={2} style={[balancedStyle, styles.label]}>
              {label}
            </GradientText>
          </View>,
        )}
      </RecruitFace>
    );
  }
  // A free offer keeps the usual label with a clock and a badge; otherwise the longer text comes
  // in smaller letters with a lock.
  const text = isFree ? label : t('instantDate.MeetByInstantDateLock');
  return (
    <View style={styles.place}>
      <RecruitFace name={text} gradient={red} onPress={openForm}>
        {face(
          isFree ? yellowClock : lock,
          <Text {...balanced} numberOfLines={2} style={[styles.label, !isFree && styles.long]}>
            {text}
          </Text>,
        )}
      </RecruitFace>
      {isFree && <Image source={instantDateFreeSource} pointerEvents="none" style={styles.badge} />}
    </View>
  );
}

/** The offer that he can make, or the one that runs. */
function OwnOffer({ onOpen }: { onOpen: () => void }) {
  // Indonesia counts as open whatever the payment limit. Elsewhere, a man with paymentLimitAt null
  // and neverUsed true gets isOpen false and isFree true, thus the red face with the badge; once
  // paymentLimitAt is set, he gets the purple rim.
  const isIndonesian = useUserCountry() === CountryCode.ID;
  const me = useAppSelector(instantDateMeSelector);
  const hasFailed = useAppSelector(fetchInstantDateMeFailedSelector);
  // Data that is already there wins over a failed request; the skeleton shows only while there is
  // neither.
  if (!me && !hasFailed) {
    return (
      <View style={styles.skeleton}>
        <SkeletonPlaceholder>
          <SkeletonPlaceholder.Item width="100%" height={faceHeight} borderRadius={8 * unit} />
        </SkeletonPlaceholder>
      </View>
    );
  }
  // After a failure me is empty, so this is passed over and NewOffer gets isOpen true and isFree
  // false.
  if (me?.instantDate) return <RunningOffer onPress={onOpen} />;
  // While nobody knows how he stands, the form finds it out.
  return (
    <NewOffer isOpen={!me || isIndonesian || me.paymentLimitAt !== null} isFree={me?.neverUsed ?? false} />
  );
}

/** A man's way to a date right now. Stands beside the own post. */
function InstantDateOfMan() {
  const dispatch = useAppDispatch();
  const [isModalOpen, setModalOpen] = useState(false);
  // Undefined or empty when no offer runs, or before anything has loaded.
  const offer = useAppSelector(instantDateMeSelector)?.instantDate;
  // Its details fade out with it.
  const [shown, setShown] = useState(offer);
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison ends the loop: after one pass shown is the offer. An offer that is gone isn't
  // copied, so shown keeps the last one for the modal.
  if (offer && offer !== shown) setShown(offer);
  const hasEnded = useNews(useAppSelector(endInstantDateSucceededSelector));
  // Closes the modal when the offer goes, whichever way it ended. If the flag stayed true, the
  // next offer would open the modal by itself.
  if (!offer && isModalOpen) setModalOpen(false);
  useEffect(() => {
    // The effect also runs on mount and when the flag falls back, and those runs must not raise an
    // alert.
    if (!hasEnded) return;
    showAlert(t('instantDate.EndInstantDate'));
    dispatch(resetEndInstantDateSucceeded());
  }, [dispatch, hasEnded]);

  return (
    <>
      <OwnOffer onOpen={() => setModalOpen(true)} />
      {shown && (
        <InstantDateMeModal
          isVisible={isModalOpen}
          instantDateMe={shown}
          onClose={() => setModalOpen(false)}
        />
      )}
    </>
  );
}

/** Women get offers, and make none. */
export const InstantDateButton = () =>
  useAppSelector(myProfileGenderSelector) === Gender.Man ? <InstantDateOfMan /> : null;
