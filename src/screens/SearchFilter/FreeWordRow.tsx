/*
 * Connects the free word filter to the store: each change of the text is written straight to the
 * temporary filters of the screen, without a sheet in between.
 */
import {
  clearTempFreeWritingSelectedFilters,
  saveTempFreeWritingSelectedFilters,
} from '@/features/searchFilter/actions';
import { freewritingTempFilterSelector } from '@/features/searchFilter/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FreeWordRow as Row } from '@/widgets/FilterOptions/FreeWordRow';
import { useGate } from '@/widgets/FilterOptions/gates';

import type { RowProps } from './rows';

export function FreeWordRow({ item, onClosed }: RowProps) {
  const dispatch = useAppDispatch();
  const { text } = useAppSelector(freewritingTempFilterSelector);
  // While a gate applies, the row gets an explain function that reports the filter and its gate to
  // the screen; otherwise explain stays undefined.
  const gate = useGate(item);
  return (
    <Row
      itemName={item.itemName}
      text={text}
      hasPlaceholder
      explain={gate && (() => onClosed(item, gate))}
      onChangeText={(word) => dispatch(saveTempFreeWritingSelectedFilters(word))}
      onClearText={() => dispatch(clearTempFreeWritingSelectedFilters())}
    />
  );
}
