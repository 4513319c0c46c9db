/*
 * Draws sections of profile items as rows and starts the change of the one pressed. The rows come
 * from plans, which say how to read a value from the profile and whether an item has an editor of
 * its own. For the others a press only writes to the store; the one ItemPicker at the end reads
 * that state and shows the sheet. Toast and indicator stand beside the scroller, so they don't
 * scroll with the rows.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';

import { openProfileSelector } from '@/features/editProfile/actions';
import type { EditedProfile, SelectProfileItemType } from '@/features/editProfile/records';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { SavedToast } from '@/widgets/SavedToast/SavedToast';

import { ReviewBadge } from '../ReviewBadge';
import { SavingIndicator } from '../SavingIndicator';
import { StyledArrow, StyledScreen, StyledScroller } from '../styles';
import { ItemPicker } from './ItemPicker';
import type { ItemPlan, Section } from './plans';
import { StyledFill, StyledHeading, StyledItemRow, StyledItemTitle, StyledValue } from './styles';

interface ItemListProps {
  profile: EditedProfile;
  sections: readonly Section[];
  /**
   * Names the rows and heads the picker's sheet, so both read alike.
   */
  titleOf: (item: SelectProfileItemType) => string;
  testID: string;
  pickerTestID: string;
  /**
   * Handed on to the picker as it is; undefined where the caller sets no limit.
   */
  selectableMaxCount?: number;
}

/** Items of the profile with what was chosen for them; a press changes one. */
export function ItemList({
  profile,
  sections,
  titleOf,
  testID,
  pickerTestID,
  selectableMaxCount,
}: ItemListProps) {
  const dispatch = useAppDispatch();
  // A plan's own editor comes first. Otherwise the two flags tell the picker to show its done
  // button, for items with several choices, and its cancel button, for all.
  const press = ({ item, open, isMulti = false }: ItemPlan) =>
    open ? open() : void dispatch(openProfileSelector(item, isMulti, true));
  return (
    <StyledScreen>
      <SavedToast />
      <StyledScroller>
        <View testID={testID}>
          {sections.map(({ title, items }) => (
            <Fragment key={title ?? ''}>
              {title !== undefined && (
                <StyledHeading>{t(`editUserProfile.otherProfile.title.${title}`)}</StyledHeading>
              )}
              {items.map((plan) => {
                // Null, undefined and an empty string count alike as no value: a filler takes the
                // place of the text, and the label is the title alone, without a trailing comma.
                const value = plan.valueOf(profile);
                return (
                  <StyledItemRow
                    key={plan.item}
                    testID={plan.testID}
                    accessibilityLabel={[titleOf(plan.item), value].filter(Boolean).join(', ')}
                    onPress={() => press(plan)}
                  >
                    <StyledItemTitle>{titleOf(plan.item)}</StyledItemTitle>
                    <ReviewBadge text={plan.reviewed?.(profile)} />
                    {value ? <StyledValue>{value}</StyledValue> : <StyledFill />}
                    <StyledArrow source={arrow} resizeMode="contain" />
                  </StyledItemRow>
                );
              })}
            </Fragment>
          ))}
        </View>
      </StyledScroller>
      <SavingIndicator />
      <ItemPicker titleOf={titleOf} testID={pickerTestID} selectableMaxCount={selectableMaxCount} />
    </StyledScreen>
  );
}
