/*
 * Reminds a member of the dates of today and tomorrow and of what has changed in others. The modal
 * reads the reminders and its own visibility from the store, while the card inside is drawn from
 * props alone and can be shown without it. Every way out clears the visibility flag. The buttons
 * of the card also leave a mark that the member wants the list, and the modal acts on it only
 * after it has disappeared, so that the new screen doesn't open beneath a modal that is still
 * fading.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { ScrollView, View, type ImageSourcePropType } from 'react-native';

import bell from '@assets/icons/appointment-reminds-modal/appointment-reminds-modal-appointment-bell.webp';
import cancel from '@assets/icons/appointment-reminds-modal/appointment-reminds-modal-appointment-cancel.webp';
import failed from '@assets/icons/appointment-reminds-modal/appointment-reminds-modal-appointment-failed.webp';
import asked from '@assets/icons/appointment-reminds-modal/appointment-reminds-modal-appointment-requesting.webp';
import succeeded from '@assets/icons/appointment-reminds-modal/appointment-reminds-modal-appointment-succeeded.webp';
import calendar from '@assets/icons/appointment-reminds-modal/appointment-reminds-modal-appointment-title.webp';
import close from '@assets/icons/appointment-reminds-modal/appointment-reminds-modal-close.webp';
import titlePicture from '@assets/icons/appointment-reminds-modal/appointment-reminds-modal-title.webp';
import withdrawn from '@assets/icons/appointment-reminds-modal/appointment-reminds-modal-withdrawn.webp';

import { balanced } from '@/components/balanced';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { OneAtATime } from '@/components/Overlay/OneAtATime';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { setIsVisibleAppointmentRemindsModal } from '@/features/schedule/actions';
import type { AppointmentReminds } from '@/features/schedule/records';
import {
  appointRemindsSelector,
  isVisibleAppointmentRemindsModalSelector,
} from '@/features/schedule/selectors';
import { refreshScheduleList } from '@/features/scheduleList/actions';
import { scheduleTabSelector } from '@/features/scheduleList/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme } from '@/theme/theme';

import { styles } from './styles';

const text = (name: string) => t(`appointmentReminedsModal.${name}`);

/** What may have happened, in the order in which it is told. */
const events: readonly [keyof AppointmentReminds, ImageSourcePropType, string][] = [
  ['cancelOffer', cancel, 'AppointmentCancelPendingTitle'],
  ['withdrawalOffer', withdrawn, 'UserWithdrawnTitle'],
  ['hasOffer', asked, 'AppointmentPendingTitle'],
  ['offerConfirmed', succeeded, 'AppointmentSucceededTitle'],
  ['offerRejected', failed, 'AppointmentFailedTitle'],
  ['cancelConfirmed', cancel, 'AppointmentCanceledTitle'],
];

const gradient = [
  theme.colors.appointmentRemindsGradientStart.hex,
  theme.colors.appointmentRemindsGradientEnd.hex,
] as const;

interface DayButtonProps {
  title: string;
  /**
   * Left out when the service sent no count; shown as 0 then.
   */
  count?: number;
  onPress: () => void;
}

/**
 * The label joins title and count, as in "Today, 0", so that a screen reader tells both at once.
 */
const DayButton = ({ title, count = 0, onPress }: DayButtonProps) => (
  <Pressable accessibilityLabel={`${title}, ${count}`} onPress={onPress} style={styles.day}>
    <Image source={calendar} resizeMode="contain" style={styles.icon} />
    <Text style={styles.dayText}>{title}</Text>
    <View style={styles.badge}>
      <Text style={styles.badgeText}>{count}</Text>
    </View>
  </Pressable>
);

interface RemindersProps {
  reminds: AppointmentReminds;
  /**
   * Shared by both day buttons and the button at the bottom: they all lead to the same list.
   */
  onOpenList: () => void;
}

/** The dates of today and tomorrow, and what has happened to others. */
export function Reminders({ reminds, onOpenList }: RemindersProps) {
  // Keeps the order of events, whatever the order in reminds, and drops flags that are false or
  // absent. With hasOffer and cancelOffer true and offerRejected false, it leaves cancelOffer and
  // then hasOffer. If nothing is left, the heading goes too.
  const news = events.filter(([name]) => reminds[name]);
  return (
    <LinearGradient colors={gradient} style={styles.card}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={titlePicture} resizeMode="contain" style={styles.picture} />
        <Text accessibilityRole="header" style={styles.title}>
          {text('Title')}
        </Text>
        <DayButton
          title={text('TodaysAppointmentTitle')}
          count={reminds.todayAppointmentCount}
          onPress={onOpenList}
        />
        <DayButton
          title={text('TomorrowsAppointmentTitle')}
          count={reminds.tomorrowAppointmentCount}
          onPress={onOpenList}
        />
        {news.length > 0 && (
          <>
            <View style={styles.heading}>
              <Image source={bell} resizeMode="contain" style={styles.icon} />
              <Text style={styles.headingText}>{text('InformationTitle')}</Text>
            </View>
            <View style={styles.news}>
              {news.map(([name, picture, title]) => (
                <View key={name} style={styles.line}>
                  <Image source={picture} resizeMode="contain" style={styles.icon} />
                  <Text {...balanced} style={styles.lineText}>
                    {text(title)}
                  </Text>
                </View>
              ))}
            </View>
          </>
        )}
        <TextButton
          text={text('AppointmentListButtonTitle')}
          textColor={theme.colors.white.hex}
          onPress={onOpenList}
        />
      </ScrollView>
    </LinearGradient>
  );
}

/** Reminds of dates at the start and at each return to the client, once the members of the day have been seen. */
export function AppointmentRemindsModal() {
  const dispatch = useAppDispatch();
  const reminds = useAppSelector(appointRemindsSelector);
  // Says that the modal is wanted, not that it shows: waiting members of the day hide it but leave
  // this flag as it is, so it opens by itself once they are finished.
  const isWanted = useAppSelector(isVisibleAppointmentRemindsModalSelector);
  const hasPickup = useAppSelector(dailyPickupSelector);
  // Whether the list is to open once the modal is gone. It is a ref because nothing on the screen
  // depends on it, and onHidden must read the value of that moment, not the one from an earlier
  // render.
  const leadsOn = useRef(false);

  const dismiss = () => {
    // A plain closing withdraws an earlier wish for the list.
    leadsOn.current = false;
    dispatch(setIsVisibleAppointmentRemindsModal(false));
  };
  // Starts the closing and leaves the rest to onHidden, which does the navigating.
  const openList = () => {
    dismiss();
    // Has to come after dismiss, which sets the mark to false; the other way round the list would
    // never open.
    leadsOn.current = true;
  };
  return (
    <OneAtATime>
      <FadeModal
        name={text('Title')}
        place="stack"
        isVisible={isWanted && !hasPickup}
        onDismiss={dismiss}
        onHidden={() => {
          // Closed by the cross or dismissed: nothing more to do.
          if (!leadsOn.current) return;
          // Used up at once, so the next plain closing doesn't lead to the list again.
          leadsOn.current = false;
          // A list that is open already is older than the news.
          if (scheduleTabSelector('future')(getState()).hasFetched) dispatch(refreshScheduleList());
          // Runs whether or not the list was refreshed; one that hasn't been fetched yet isn't
          // asked to refresh here.
          navigateTo(RouteName.ScheduleList);
        }}
      >
        {reminds && <Reminders reminds={reminds} onOpenList={openList} />}
        <Pressable accessibilityLabel={t('common.Close')} onPress={dismiss} style={styles.close}>
          <Image source={close} resizeMode="contain" style={styles.closeIcon} />
        </Pressable>
      </FadeModal>
    </OneAtATime>
  );
}
