import { useEffect, useMemo, useRef, useState, type ComponentRef } from 'react';
import { type KeyDownEvent, type View } from 'react-native';
import styled from 'styled-components/native';

import { List, type ListHandle } from '@/components/List/List';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

import { useTurning } from './useTurning';

const { colors, fontSizes, fontWeights } = theme;

const StyledColumn = styled.View`
  flex: 1;
`;

const rowHeight = 44;
const rowStyle = { height: rowHeight, alignItems: 'center', justifyContent: 'center' } as const;
const chosenStyle = { ...rowStyle, borderRadius: 8, backgroundColor: colors.statusButtonBackground.hex };

const StyledValue = styled(Text)<{ $isChosen: boolean }>`
  color: ${({ $isChosen }) => ($isChosen ? colors.quorelPurple : colors.secondaryText).hex};
  font-size: ${({ $isChosen }) => ($isChosen ? fontSizes.large : fontSizes.medium).pixels}px;
  font-weight: ${({ $isChosen }) => ($isChosen ? fontWeights.bold : fontWeights.regular).numerical};
`;

export interface RangePickerProps {
  /** The values in their order. */
  rangeArray: readonly string[];
  value: string;
  /** Gets the picker's `searchFilterType` with the new choice. */
  onValueChange: (value: string, searchFilterType: string) => void;
  /** The filter that the picker serves. */
  searchFilterType: string;
  /** What is chosen, for reading voices. */
  name?: string;
}

const steps: Partial<Record<string, number>> = { ArrowUp: -1, ArrowDown: 1 };

/**
 * A wheel of values to choose one from: what comes to rest in its middle is chosen, and so is what is pressed. Two of
 * them side by side choose a range. For the keyboard it is one stop, in which the arrows choose.
 */
export function RangePicker({ rangeArray, value, onValueChange, searchFilterType, name }: RangePickerProps) {
  const list = useRef<ListHandle<string>>(null);
  const index = rangeArray.indexOf(value);
  const chosenRow = useRef<ComponentRef<typeof View>>(null);
  const isByKeyboard = useRef(false);
  const [height, setHeight] = useState(0);
  /** Above the first value and below the last one: these, too, stand in the middle once they are chosen. */
  const room = Math.max(0, (height - rowHeight) / 2);

  const [rests, setRests] = useState(0);
  const count = rangeArray.length;
  const places = useMemo(() => Array.from({ length: count }, (_, place) => place * rowHeight), [count]);
  const turning = useTurning(list, places, (offset) => {
    const middle = rangeArray[Math.min(Math.max(Math.round(offset / rowHeight), 0), count - 1)];
    if (middle !== undefined && middle !== value) onValueChange(middle, searchFilterType);
    setRests((count) => count + 1);
  });

  const pressKey = (event: KeyDownEvent) => {
    const step = steps[event.nativeEvent.key];
    if (!step) return;
    event.preventDefault();
    const next = rangeArray[index + step];
    if (next === undefined) return;
    isByKeyboard.current = true;
    onValueChange(next, searchFilterType);
  };

  useEffect(() => {
    // First, since a browser stops scrolling for it.
    if (isByKeyboard.current) chosenRow.current?.focus();
    isByKeyboard.current = false;
    // Keeps what counts in the middle: where a wheel rests between two values, or on one that the screen takes back,
    // as when "from" passes "to".
    if (index >= 0) list.current?.scrollToOffset({ offset: index * rowHeight, animated: true });
  }, [index, room, rests]);

  return (
    <StyledColumn
      accessibilityRole="radiogroup"
      accessibilityLabel={name}
      onKeyDown={pressKey}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <List
        {...turning}
        ref={list}
        data={rangeArray}
        extraData={value}
        initialScrollIndex={Math.max(index, 0)}
        initialScrollIndexParams={{ viewOffset: -room }}
        contentContainerStyle={{ paddingVertical: room }}
        showsVerticalScrollIndicator={false}
        keyExtractor={(item) => item}
        renderItem={({ item, index: place }) => {
          const isChosen = item === value;
          return (
            <Pressable
              accessibilityRole="radio"
              ref={isChosen ? chosenRow : undefined}
              aria-checked={isChosen}
              tabIndex={place === Math.max(index, 0) ? 0 : -1}
              onPress={() => onValueChange(item, searchFilterType)}
              style={isChosen ? chosenStyle : rowStyle}
            >
              <StyledValue $isChosen={isChosen}>{item}</StyledValue>
            </Pressable>
          );
        }}
      />
    </StyledColumn>
  );
}
