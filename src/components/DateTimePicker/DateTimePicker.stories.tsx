/*
 * Shows the date picker behind a button that bears the chosen date, with the caller's share of the
 * work: keeping the date and the visibility.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';

import { DateTimePicker } from './DateTimePicker';

/**
 * Made once for the module, so the limit stays the same from one drawing to the next.
 */
const today = new Date();

function Birthday() {
  // Months count from zero, so this is 29 February.
  const [date, setDate] = useState(new Date(1996, 1, 29));
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <TextButton text={dayjs(date).format('YYYY-MM-DD')} onPress={() => setVisible(true)} />
      <DateTimePicker
        isVisible={isVisible}
        date={date}
        maximumDate={today}
        locale={t('common.locale')}
        headerTextIOS={t('ageCertification.updateBirthdayAlert.PickerTitleIOS')}
        confirmTextIOS={t('common.OK')}
        onConfirm={(chosen) => {
          // The picker doesn't hide itself, so both callbacks have to do it.
          setVisible(false);
          setDate(chosen);
        }}
        onCancel={() => setVisible(false)}
      />
    </>
  );
}

export const stories: Stories = { 'A birthday': Birthday };
