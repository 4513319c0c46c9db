import dayjs from 'dayjs';
import { useState } from 'react';

import { DateTimePicker } from '@/components/DateTimePicker/DateTimePicker';
import { t } from '@/localization/translate';

export interface BirthdayPickerProps {
  isVisible: boolean;
  /** "YYYY-MM-DD", as are all birthdays; today stands in for one that isn't known. */
  birthday?: string;
  /** The caller hides the picker again in both callbacks. */
  onConfirm: (birthday: string) => void;
  onCancel: () => void;
}

/** Nobody was born after today. */
export function BirthdayPicker({ isVisible, birthday, onConfirm, onCancel }: BirthdayPickerProps) {
  const [today] = useState(() => new Date());
  return (
    <DateTimePicker
      isVisible={isVisible}
      mode="date"
      display="spinner"
      date={birthday ? dayjs(birthday).toDate() : today}
      maximumDate={today}
      locale={t('common.locale')}
      headerTextIOS={t('ageCertification.updateBirthdayAlert.PickerTitleIOS')}
      confirmTextIOS={t('common.OK')}
      onConfirm={(date) => onConfirm(dayjs(date).format('YYYY-MM-DD'))}
      onCancel={onCancel}
    />
  );
}
