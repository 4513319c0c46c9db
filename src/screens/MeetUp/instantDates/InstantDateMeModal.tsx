/*
 * Shows a man his running offer inside the shared card, with a button to end it. Pressing the
 * button asks first, and a yes sends the request with the offer's id. The modal doesn't close
 * itself then: its parent does so once the offer has left the store.
 */
import { StyleSheet } from 'react-native';

import clock from '@assets/icons/meet-up-post/instant-date-clock-yellow.webp';

import { NextButton } from '@/components/NextButton/NextButton';
import { endInstantDateRequested } from '@/features/meetUp/instantDates/actions';
import type { InstantDate } from '@/features/meetUp/instantDates/records';
import { endInstantDateRequestingSelector } from '@/features/meetUp/instantDates/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { InstantDateDetails } from '@/widgets/InstantDate/InstantDateDetails';

import { OwnCallModal } from '../OwnCallModal';

/**
 * No margin on top, as the scrolling content above already ends with a padding of the same size.
 */
const styles = StyleSheet.create({ end: { margin: 8 * unit, marginTop: 0 } });

interface InstantDateMeModalProps {
  isVisible: boolean;
  /** The man's own offer, which runs. */
  instantDateMe: InstantDate;
  /**
   * Just hides the modal; the offer runs on.
   */
  onClose: () => void;
}

/** What a man offers for right now, and the way to end it. It stays until the service has ended the offer. */
export function InstantDateMeModal({ isVisible, instantDateMe, onClose }: InstantDateMeModalProps) {
  const dispatch = useAppDispatch();
  // Comes from the store, so the button still shows a running request if the modal is closed and
  // opened again.
  const isEnding = useAppSelector(endInstantDateRequestingSelector);
  const askToEnd = () =>
    showAlert(t('instantDate.EndInstantDateAlertTitle'), '', [
      { text: t('common.Cancel'), style: 'cancel' },
      {
        text: t('instantDate.EndInstantDateAlertButton'),
        style: 'destructive',
        // Sends the id of the offer as last rendered. Cancel has no handler, so it changes
        // nothing.
        onPress: () => dispatch(endInstantDateRequested(instantDateMe.id)),
      },
    ]);
  return (
    <OwnCallModal
      icon={clock}
      title={t('instantDate.RecruitingDatail')}
      isVisible={isVisible}
      onClose={onClose}
      footer={
        <NextButton loading={isEnding} onPress={askToEnd} style={styles.end}>
          {t('instantDate.FinishButtonLabel')}
        </NextButton>
      }
    >
      <InstantDateDetails offer={instantDateMe} />
    </OwnCallModal>
  );
}
