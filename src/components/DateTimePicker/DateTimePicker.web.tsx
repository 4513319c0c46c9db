/*
 * Builds a date picker for the web out of one column each for year, month and day. The columns are
 * worked out anew from the chosen date at each render, and a pick goes through withPart back into
 * that state, so the day column grows and shrinks with the month. The caller hears of the date
 * when it is confirmed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RangePicker } from '@/components/RangePicker/RangePicker';

import { columnsOf, withPart } from './columns';
import type { DateTimePickerProps } from './contract';
import { PickerDialog } from './PickerDialog';

const styles = StyleSheet.create({ columns: { flexDirection: 'row', height: 220 } });

function Columns({
  date,
  maximumDate,
  locale = 'en',
  headerTextIOS,
  confirmTextIOS,
  onConfirm,
  onCancel,
}: DateTimePickerProps) {
  const [chosen, choose] = useState(date);
  // Held from the first render on, since the year column counts back from it; a limit that moved
  // would change what an index means.
  const [maximum] = useState(() => maximumDate ?? new Date());
  // Gives the columns their names in the member's language, such as the word for month.
  const partNames = new Intl.DisplayNames(locale, { type: 'dateTimeField' });
  return (
    <PickerDialog
      title={headerTextIOS}
      confirmText={confirmTextIOS}
      onConfirm={() => onConfirm(chosen)}
      onCancel={onCancel}
    >
      <View style={styles.columns}>
        {columnsOf(chosen, maximum, locale).map(({ part, labels, chosen: index }) => (
          <RangePicker
            key={part}
            name={partNames.of(part)}
            searchFilterType={part}
            rangeArray={labels}
            value={labels[index] ?? ''}
            onValueChange={(label) => choose(withPart(chosen, part, labels.indexOf(label), maximum))}
          />
        ))}
      </View>
    </PickerDialog>
  );
}

/** Lets a member choose a date; it starts afresh each time it opens. */
export const DateTimePicker = (props: DateTimePickerProps) =>
  props.isVisible ? <Columns {...props} /> : null;
