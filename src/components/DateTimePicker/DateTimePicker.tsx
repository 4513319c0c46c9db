/*
 * Offers one date picker over two ways of working. On Android it draws nothing and opens the
 * system's dialog from an effect; elsewhere it puts the native wheels into a sheet and holds the
 * turned date until it is confirmed. Either way the caller decides through isVisible when it goes.
 */
import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import type { DateTimePickerProps } from './contract';
import { PickerDialog } from './PickerDialog';

/** Android has a dialog of its own. */
function AndroidPicker(props: DateTimePickerProps) {
  // An effect event reads the latest props without being a dependency, so a new maximumDate or
  // callback at each render doesn't open the dialog again.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      display: 'spinner',
      value: props.date,
      maximumDate: props.maximumDate,
      onValueChange: (_event, date) => props.onConfirm(date),
      onDismiss: props.onCancel,
      onError: props.onCancel,
    }),
  );
  useEffect(() => {
    if (!props.isVisible) return undefined;
    open();
    // Runs when isVisible turns false and when the component unmounts, so the dialog doesn't
    // outlive its screen.
    return () => void DateTimePickerAndroid.dismiss('date');
  }, [props.isVisible]);
  return null;
}

function Wheels({
  date,
  maximumDate,
  locale,
  headerTextIOS,
  confirmTextIOS,
  onConfirm,
  onCancel,
}: DateTimePickerProps) {
  // The date is read at mounting only. Hiding unmounts this component, which drops a choice that
  // wasn't confirmed.
  const [chosen, choose] = useState(date);
  return (
    <PickerDialog
      title={headerTextIOS}
      confirmText={confirmTextIOS}
      onConfirm={() => onConfirm(chosen)}
      onCancel={onCancel}
    >
      <NativePicker
        mode="date"
        display="spinner"
        themeVariant="light"
        value={chosen}
        maximumDate={maximumDate}
        locale={locale}
        onValueChange={(_event, next) => choose(next)}
      />
    </PickerDialog>
  );
}

/** Lets a member choose a date; it starts afresh each time it opens. */
export function DateTimePicker(props: DateTimePickerProps) {
  if (Platform.OS === 'android') return <AndroidPicker {...props} />;
  return props.isVisible ? <Wheels {...props} /> : null;
}
