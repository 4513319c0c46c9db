import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { dateAreaListItemsSelector } from '@/features/dateArea/selectors';
import { doneProfileSelector } from '@/features/editProfile/actions';
import { SelectProfileItemType } from '@/features/editProfile/records';
import { isStaleSelector, myProfileSelector } from '@/features/editProfile/selectors';
import { clearTempModalFilters, saveTempSelectedFilters } from '@/features/searchFilter/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { DateAreaListView, type Area, type DateAreaReport } from './DateAreaListView';
import { idsOfNames } from './rows';

interface Sheet {
  isModalVisible: boolean;
  menuTitle?: string;
  marginTopPercentage?: number;
  isCancelButtonVisible?: boolean;
  /** Closes the sheet. */
  onCancelModalHandler: () => void;
  /** In profile editing: what Done saves. */
  selectedProfileSelectorItems?: readonly Area[];
}

/** The sheet in which a member chooses where a date could take place. */
export function DateAreaList({
  isModalVisible,
  menuTitle,
  marginTopPercentage,
  isCancelButtonVisible = true,
  onCancelModalHandler,
  selectedProfileSelectorItems,
  ...report
}: Sheet & DateAreaReport) {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(dateAreaListItemsSelector);
  const savedNames = useAppSelector((state) => myProfileSelector(state)?.dateArea) ?? '';
  const isStale = useAppSelector(isStaleSelector);

  const saveProfile = () => {
    // Before the areas and the newest profile have come, nothing was ticked or unticked.
    const saved = idsOfNames(groups ?? [], savedNames);
    const chosen = isStale ? undefined : groups && selectedProfileSelectorItems;
    const isChanged = chosen?.length !== saved.length || chosen.some(({ id }) => !saved.includes(id));
    if (chosen && isChanged) {
      dispatch(doneProfileSelector([...chosen], SelectProfileItemType.DateArea));
    } else {
      onCancelModalHandler();
    }
  };

  const saveFilter = () => {
    dispatch(saveTempSelectedFilters());
    onCancelModalHandler();
    dispatch(clearTempModalFilters());
  };

  return (
    <BottomPopUpModule
      isModalVisible={isModalVisible}
      menuTitle={menuTitle}
      marginTopPercentage={marginTopPercentage}
      isCancelButtonVisible={isCancelButtonVisible}
      isDoneButtonVisible={report.dataType !== SelectableListDataType.InstantDatePost}
      onCancelModalHandler={onCancelModalHandler}
      onDoneModalHandler={report.dataType === SelectableListDataType.EditProfile ? saveProfile : saveFilter}
    >
      <DateAreaListView {...report} />
    </BottomPopUpModule>
  );
}
