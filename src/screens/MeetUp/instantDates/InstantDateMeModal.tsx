import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet } from 'react-native';

import clock from '@assets/icons/meet-up-post/instant-date-clock-yellow.webp';

import { CardModal } from '@/components/CardModal/CardModal';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { endInstantDateRequested } from '@/features/meetUp/instantDates/actions';
import type { InstantDate } from '@/features/meetUp/instantDates/records';
import { endInstantDateRequestingSelector } from '@/features/meetUp/instantDates/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { InstantDateDetails } from '@/widgets/InstantDate/InstantDateDetails';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4 * unit,
    padding: 8 * unit,
  },
  clock: { width: 11 * unit, height: 11 * unit },
  title: {
    flexShrink: 1,
    color: colors.white.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  scroller: { flexGrow: 0 },
  content: { padding: 8 * unit },
  subtitle: {
    marginBottom: 3 * unit,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  end: { margin: 8 * unit, marginTop: 0 },
});

const gradient = [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex] as const;

interface InstantDateMeModalProps {
  isVisible: boolean;
  /** The man's own offer, which runs. */
  instantDateMe: InstantDate;
  onClose: () => void;
}

/** What a man offers for right now, and the way to end it. It stays until the service has ended the offer. */
export function InstantDateMeModal({ isVisible, instantDateMe, onClose }: InstantDateMeModalProps) {
  const dispatch = useAppDispatch();
  const isEnding = useAppSelector(endInstantDateRequestingSelector);
  const askToEnd = () =>
    showAlert(t('instantDate.EndInstantDateAlertTitle'), '', [
      { text: t('common.Cancel'), style: 'cancel' },
      {
        text: t('instantDate.EndInstantDateAlertButton'),
        style: 'destructive',
        onPress: () => dispatch(endInstantDateRequested(instantDateMe.id)),
      },
    ]);
  const title = t('instantDate.RecruitingDatail');
  return (
    <CardModal
      name={title}
      isVisible={isVisible}
      onDismiss={onClose}
      onPressBeside={null}
      onPressCloseButton={onClose}
    >
      <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.header}>
        <Image source={clock} resizeMode="contain" style={styles.clock} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </LinearGradient>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        <Text style={styles.subtitle}>{t('meetUp.MeetByDateRecruitingDetailTitle')}</Text>
        <InstantDateDetails offer={instantDateMe} />
      </ScrollView>
      <NextButton loading={isEnding} onPress={askToEnd} style={styles.end}>
        {t('instantDate.FinishButtonLabel')}
      </NextButton>
    </CardModal>
  );
}
