import { useState } from 'react';

import arrowDown from '@assets/icons/arrow/arrow-angle-down-icon.webp';

import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { Image } from '@/components/Image/Image';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import type { MasterEntry } from '@/features/profileRegistration/records';
import type { SearchFilterOptionsId } from '@/features/searchFilter/records';
import { t } from '@/localization/translate';

import { getMasterWithSelected, useMaster } from './masters';
import { Section } from './Section';
import { StyledSelectBox, StyledSelectText } from './styles';

interface SelectBoxProps {
  label: string;
  masterId: SearchFilterOptionsId;
  chosen?: MasterEntry;
  onChoose: (entry: MasterEntry) => void;
}

/** A question with one answer out of a long list, which opens over the step. */
export function SelectBox({ label, masterId, chosen, onChoose }: SelectBoxProps) {
  const [isOpen, setOpen] = useState(false);
  const { master, isMissing, missing } = useMaster(masterId);
  const close = () => setOpen(false);
  return (
    <Section label={label}>
      {isMissing ? (
        <MissingOptions {...missing} />
      ) : (
        <StyledSelectBox
          accessibilityRole="button"
          accessibilityLabel={`${label}: ${chosen?.name ?? t('profileRegistration.otherProfileRegistration.TapToSelect')}`}
          onPress={() => setOpen(true)}
        >
          <StyledSelectText $isChosen={chosen !== undefined}>
            {chosen?.name ?? t('profileRegistration.otherProfileRegistration.TapToSelect')}
          </StyledSelectText>
          {!chosen && <Image source={arrowDown} style={{ width: 24, height: 24 }} />}
        </StyledSelectBox>
      )}
      <BottomPopUpModule
        isModalVisible={isOpen}
        menuTitle={label}
        marginTopPercentage={100}
        onCancelModalHandler={close}
      >
        <SelectableList
          selectableListDataType={SelectableListDataType.OtherProfileRegistration}
          isSingleOption
          data={getMasterWithSelected(master, chosen?.id)}
          onValueChange={onChoose}
          onDoneModalHandler={close}
        />
      </BottomPopUpModule>
    </Section>
  );
}
