/*
 * Offers the countries in a pop-up from the bottom, of which one can be chosen. The parent owns
 * the open state: a choice reaches it through onChoose, and closing through onClose.
 */
import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { countryData, type CountryRecord } from '@/features/welcome/countries';
import { t } from '@/localization/translate';

import { TestId } from './testId';

interface Props {
  /**
   * The picker never changes this itself, so it stays open until the parent reacts to onClose.
   */
  isOpen: boolean;
  onChoose: (country: CountryRecord) => void;
  /**
   * Called by the cancel button and by the list's done handler alike, so it doesn't tell whether a
   * country was chosen.
   */
  onClose: () => void;
}

export const CountryPicker = ({ isOpen, onChoose, onClose }: Props) => (
  <BottomPopUpModule
    isModalVisible={isOpen}
    menuTitle={t('internationalization.Select')}
    marginTopPercentage={100}
    isCancelButtonVisible
    onCancelModalHandler={onClose}
  >
    <SelectableList<CountryRecord>
      testID={TestId.CountrySelectableList}
      selectableListDataType={SelectableListDataType.SelectCountry}
      isSingleOption
      data={countryData()}
      onValueChange={onChoose}
      onDoneModalHandler={onClose}
    />
  </BottomPopUpModule>
);
