/*
 * Lets a member mark ages in a scrolling grid and hands them over only on Save. Presses, the two
 * text buttons and drags all change one state, which holds the current choice beside the one from
 * which the running drag started. The drag hook reports the touched range and says when scrolling
 * must stop; the scroll view in turn tells the hook how far the grid has moved.
 */
import { useCallback, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';

import { SheetScrollView } from '@/components/BottomSheet/SheetScrollView';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

import { AgeCell, cellHeight } from './AgeCell';
import { ages, columns, toggled, withRange, type Chosen } from './ages';
import { useRangeDrag } from './useRangeDrag';

/**
 * Taken off the window's width on both sides before dividing by `columns`, and also the grid's
 * margin. The two must agree, or a row no longer holds exactly six cells and the drag finds the
 * wrong ages.
 */
const inset = 5 * unit;

/** A browser scrolls by a finger that moves up or down; without this, it takes one that moves sideways, too. */
const touch = { touchAction: 'pan-y' } as object;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 28 * unit,
    paddingHorizontal: 8 * unit,
  },
  title: {
    flexShrink: 1,
    fontSize: theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: inset, ...touch },
  foot: { flexDirection: 'row', alignItems: 'center', padding: 5 * unit },
  half: { flex: 1 },
});

const text = (key: string) => t(`settings.profileVisibilitySetting.${key}`);

interface AgeSelectionProps {
  initial: Chosen;
  onSave: (ages: Chosen) => void;
  /** While a finger chooses several, the sheet must not follow it. */
  onDragging: (isDragging: boolean) => void;
}

/** All ages in a grid: a press chooses one, a finger drawn over them chooses many. */
export function AgeSelection({ initial, onSave, onDragging }: AgeSelectionProps) {
  // `initial` counts only when the component mounts; a later change of the prop doesn't reach a
  // choice that is already on screen.
  const [{ chosen }, change] = useState<{ chosen: Chosen; before: Chosen }>({
    chosen: initial,
    before: initial,
  });
  // Works from the state at the time of the update and depends on nothing, so it stays the same
  // function and `onPress` can, too.
  const choose = useCallback(
    (next: (now: Chosen) => Chosen) => change((now) => ({ chosen: next(now.chosen), before: now.before })),
    [],
  );

  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref, because the drag needs the newest offset at any moment, while a state would redraw the
  // grid with every scroll event.
  const offset = useRef(0);
  const { width: windowWidth, height: windowHeight } = useWindowDimensions();
  const width = (windowWidth - 2 * inset) / columns;
  const { isDragging, endsDrag, gridProps } = useRangeDrag({
    cell: { width, height: cellHeight },
    scrolled: () => offset.current,
    onBegin: () => {
      change(({ chosen: now }) => ({ chosen: now, before: now }));
      onDragging(true);
    },
    onEnd: () => onDragging(false),
    onRange: (from, to) => {
      // Counts from `before`, not from what the last step chose, so a drag can shrink again: from
      // 25 to 37 and back to 31 leaves 25 to 31, plus whatever was chosen earlier.
      change(({ before }) => ({ chosen: withRange(before, from, to), before }));
      // Rows count from 0: age 35 is in row 2 and scrolls to the top, 36 is in row 3 and doesn't,
      // and 84 is the first age of row 11, which scrolls down.
      const row = Math.floor((to - ages[0]!) / columns);
      // A finger can't scroll while it chooses, so the ends come to it.
      if (row < 3) scroller.current?.scrollTo({ y: 0 });
      else if (row > 10) scroller.current?.scrollTo({ y: windowHeight });
    },
  });
  const onPress = useCallback(
    (age: number) => {
      // Asking also clears the hook's mark, so one drag swallows one press at most. Without it,
      // the cell where a drag ends could be toggled off again.
      if (!endsDrag()) choose((now) => toggled(now, age));
    },
    [endsDrag, choose],
  );

  return (
    <View style={styles.fill}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {text('AgeToHide')}
        </Text>
        <TextButton text={text('SelectAll')} onPress={() => choose((now) => withRange(now, 18, 100))} />
      </View>
      <SheetScrollView
        ref={scroller}
        scrollEnabled={!isDragging}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        style={styles.fill}
      >
        <View {...gridProps} style={styles.grid}>
          {ages.map((age) => (
            <AgeCell key={age} age={age} width={width} isChosen={chosen.includes(age)} onPress={onPress} />
          ))}
        </View>
      </SheetScrollView>
      <View style={styles.foot}>
        <TextButton text={text('Reset')} onPress={() => choose(() => [])} style={styles.half} />
        <NextButton onPress={() => onSave(chosen)} style={styles.half}>
          {text('Save')}
        </NextButton>
      </View>
    </View>
  );
}
