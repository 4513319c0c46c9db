/*
 * Offers the prefectures from the store in a pop-up and writes the choice back there. The list's
 * state picks the content: an empty array brings the offline text with a retry, a filled one the
 * selectable list, and null or undefined the spinner. Opening starts no fetch here, so the opener
 * has to see to that.
 */
import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { NextButton } from '@/components/NextButton/NextButton';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { Spinner } from '@/components/Spinner/Spinner';
import { fetchPrefectures, setLocation, setPrefectures } from '@/features/register/actions';
import type { Prefecture } from '@/features/register/records';
import { prefectureSelector } from '@/features/register/selectors';
import { TestId } from '@/features/register/testId';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { StyledWaiting, StyledWaitingText } from './styles';

interface PrefecturePickerProps {
  isOpen: boolean;
  onClose: () => void;
}

export function PrefecturePicker({ isOpen, onClose }: PrefecturePickerProps) {
  const dispatch = useAppDispatch();
  const prefectures = useAppSelector(prefectureSelector);

  const choose = (chosen: Prefecture) => {
    // Entries are copied, not changed, because they belong to the store. Choosing id 13 gives
    // isSelected true to 13 and false to the rest, so an earlier mark goes.
    const marked = (prefectures ?? []).map((one) => ({ ...one, isSelected: one.id === chosen.id }));
    dispatch(setPrefectures(marked));
    // The place is stored apart from the marked list. Choosing does not close the pop-up; that is
    // left to onClose.
    dispatch(setLocation(chosen));
  };

  return (
    <BottomPopUpModule
      isModalVisible={isOpen}
      menuTitle={t('registration.basic2.province')}
      marginTopPercentage={100}
      isCancelButtonVisible
      onCancelModalHandler={onClose}
    >
      {prefectures?.length === 0 ? (
        <StyledWaiting>
          <StyledWaitingText>{t('netInfo.OfflineDescription')}</StyledWaitingText>
          <NextButton onPress={() => void dispatch(fetchPrefectures())}>{t('registration.retry')}</NextButton>
        </StyledWaiting>
      ) : prefectures ? (
        <SelectableList
          testID={TestId.LocationsList}
          selectableListDataType={SelectableListDataType.Registration}
          isSingleOption
          data={prefectures}
          onValueChange={choose}
          onDoneModalHandler={onClose}
        />
      ) : (
        <StyledWaiting>
          <Spinner />
          <StyledWaitingText>Loading...</StyledWaitingText>
        </StyledWaiting>
      )}
    </BottomPopUpModule>
  );
}
