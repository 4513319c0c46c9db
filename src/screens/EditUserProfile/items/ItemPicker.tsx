/*
 * Shows the choices for the item that the store names as open, and sends what is chosen back as
 * actions. Opening happens elsewhere, through openProfileSelector; from then on the sheet follows
 * the store's state. With a done button, taps gather ticks until it is pressed; without one, the
 * first tap finishes. Date areas have a sheet of their own, which shares the title, the selection
 * and the closing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import {
  closeProfileSelector,
  doneProfileSelector,
  openProfileSelector,
  selectProfileSelectorItem,
  setProfileSelectorItems,
} from '@/features/editProfile/actions';
import { updateSelectedItemList } from '@/features/editProfile/multiSelect';
import { SelectProfileItemType as Item, type ProfileItemChoice } from '@/features/editProfile/records';
import { visibleProfileModalSelector } from '@/features/editProfile/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { DateAreaList } from '@/widgets/DateAreaList/DateAreaList';

interface ItemPickerProps {
  titleOf: (item: Item) => string;
  testID: string;
  /** How many may be ticked where more than one may. */
  selectableMaxCount?: number;
}

/** The sheet in which one item is chosen. One with a single choice saves it at once. */
export function ItemPicker({ titleOf, testID, selectableMaxCount }: ItemPickerProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const {
    visibleProfileSelector,
    profileSelectorType: item,
    profileSelectorItems: choices,
    selectedProfileSelectorItems: selected,
    isDoneButtonVisible = false,
    isCancelButtonVisible = false,
    isDoneButtonEnabled,
    hasFailed = false,
  } = useAppSelector(visibleProfileModalSelector);
  // The state is shared through the store, so a picker still mounted on a screen further back
  // would see it too; focus lets only the screen in front show it.
  const isVisible = visibleProfileSelector && isFocused;
  const title = item && titleOf(item);
  const close = () => void dispatch(closeProfileSelector());
  // Wherever the member goes from here, the next list begins with its rows.
  useEffect(() => () => void dispatch(closeProfileSelector()), [dispatch]);

  // The missing done button is what marks a single choice: the tapped one is then sent as the
  // whole selection.
  const press = (tapped: ProfileItemChoice) => {
    if (!item || !choices) return;
    if (!isDoneButtonVisible) {
      dispatch(doneProfileSelector([tapped], item));
      return;
    }
    // Flips the tick of the tapped id in a new array and leaves the other choices as they are.
    dispatch(
      setProfileSelectorItems(
        choices.map((choice) =>
          choice.id === tapped.id ? { ...choice, isSelected: !choice.isSelected } : choice,
        ),
      ),
    );
    // Here choices is still this render's list, from before the flip above, so
    // updateSelectedItemList works from the old ticks and the tapped choice. Passing the flipped
    // list would change its input.
    dispatch(selectProfileSelectorItem(updateSelectedItemList(tapped, choices), item));
  };
  const done = () => {
    // With nothing selected, done only closes the sheet and no update is sent.
    if (item && selected.length > 0) dispatch(doneProfileSelector(selected, item));
    else close();
  };
  const retry = () => {
    // Repeats the request with the flags of the open sheet, so a list with several choices doesn't
    // come back as one with a single choice.
    if (item) dispatch(openProfileSelector(item, isDoneButtonVisible, isCancelButtonVisible));
  };

  // The two sheets test the item in opposite ways, so at most one is visible. Until choices
  // arrive, the first shows loading, or a way to retry once fetching has failed.
  return (
    <>
      <BottomPopUpModule
        isModalVisible={isVisible && item !== Item.DateArea}
        menuTitle={title}
        isCancelButtonVisible={isCancelButtonVisible}
        isDoneButtonVisible={isDoneButtonVisible}
        isDoneButtonEnabled={isDoneButtonEnabled}
        onCancelModalHandler={close}
        onDoneModalHandler={done}
      >
        {choices ? (
          <SelectableList
            testID={testID}
            selectableListDataType={SelectableListDataType.EditProfile}
            data={choices}
            onValueChange={press}
            selectableMaxCount={selectableMaxCount}
          />
        ) : (
          <MissingOptions isLoading={!hasFailed} onRetry={retry} />
        )}
      </BottomPopUpModule>
      <DateAreaList
        dataType={SelectableListDataType.EditProfile}
        isModalVisible={isVisible && item === Item.DateArea}
        menuTitle={title}
        selectedProfileSelectorItems={selected}
        onCancelModalHandler={close}
      />
    </>
  );
}
