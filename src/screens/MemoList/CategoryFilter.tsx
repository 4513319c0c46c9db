/*
 * Shows the chosen memo category as a button and opens a bottom menu in which another one can be
 * picked. The choice itself belongs to the parent: it comes in as `chosen` and goes back through
 * `onChoose`, while only the open state of the menu is kept here. The categories are read from the
 * store and not requested here, so until they are loaded the menu offers just the row for all
 * memos.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import arrow from '@assets/icons/arrow/arrow-angle-down-icon.webp';

import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { Text } from '@/components/Text/Text';
import type { MemoCategory } from '@/features/memo/records';
import { memoCategoriesSelector } from '@/features/memo/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { TestId } from './testId';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    maxWidth: 70 * unit,
    gap: 2 * unit,
    paddingHorizontal: 6 * unit,
  },
  name: {
    flexShrink: 1,
    color: colors.quorelPurple.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  arrow: { width: 5 * unit, height: 5 * unit },
});

/**
 * Must differ from the id of each real category. Picking this row looks up 0 among the categories,
 * finds nothing, and so hands undefined to `onChoose`, which stands for no filter.
 */
const everything = 0;

interface CategoryFilterProps {
  /** None for all memos. */
  chosen: MemoCategory | undefined;
  onChoose: (category: MemoCategory | undefined) => void;
}

/** In the header: of which category the memos are, and the way to another one. */
export function CategoryFilter({ chosen, onChoose }: CategoryFilterProps) {
  const categories = useAppSelector(memoCategoriesSelector);
  const [isOpen, setOpen] = useState(false);
  // Shared by the cancel button and the end of a selection. `onValueChange` does not close the
  // menu by itself.
  const close = () => setOpen(false);
  const all = { id: everything, name: t('memoList.All') };
  // With nothing chosen, the id becomes 0 and the name that of the row for all memos, so the
  // button has a text and exactly that row is marked as selected.
  const { id: chosenId, name } = chosen ?? all;
  return (
    <>
      <Pressable
        accessibilityLabel={`${t('memo.CategoryTitle')}: ${name}`}
        onPress={() => setOpen(true)}
        testID={TestId.FilterButton}
        style={styles.button}
      >
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Image source={arrow} resizeMode="contain" tintColor={colors.quorelPurple.hex} style={styles.arrow} />
      </Pressable>
      <BottomPopUpModule
        isModalVisible={isOpen}
        menuTitle={t('memo.CategoryTitle')}
        isCancelButtonVisible
        onCancelModalHandler={close}
      >
        <SelectableList
          isSingleOption
          selectableListDataType={SelectableListDataType.Memo}
          data={[all, ...categories].map((one) => ({ ...one, isSelected: one.id === chosenId }))}
          onValueChange={({ id }) => onChoose(categories.find((category) => category.id === id))}
          onDoneModalHandler={close}
          testID={TestId.MenuWrapper}
        />
      </BottomPopUpModule>
    </>
  );
}
