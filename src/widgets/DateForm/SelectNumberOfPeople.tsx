/*
 * Two fields, one for men and one for women, share a single bottom sheet that offers the numbers 1
 * to 5. A press on a field notes whose number is asked for and opens the sheet; a choice closes it
 * and reports that gender along with the number. The counts belong to the parent, which has to
 * pass the new one back before the field shows it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import man from '@assets/icons/meet-up-post/man.webp';
import woman from '@assets/icons/meet-up-post/woman.webp';

import { Gender } from '@/api/gender';
import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { t } from '@/localization/translate';
import { unit } from '@/theme/theme';

import { FormSelect } from './FormSelect';
import { StyledSubtitle } from './styles';

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 * unit } });

const people = (count: number) => t('instantDate.PeopleCount', { count });

interface SelectNumberOfPeopleProps {
  manCount: number;
  womanCount: number;
  onChangeValue: (change: { gender: Gender; value: number }) => void;
}

/** How many men and how many women a date is for. */
export function SelectNumberOfPeople({ manCount, womanCount, onChangeValue }: SelectNumberOfPeopleProps) {
  // Whose number the open sheet asks for. The initial value is never reported, as `open` sets
  // another one before the sheet can show.
  const [gender, setGender] = useState<Gender>(Gender.Man);
  const [isOpen, setOpen] = useState(false);
  // Makes the press handler for one field. Both updates land in the same render, so the sheet
  // doesn't show while `gender` still names the field pressed before.
  const open = (whose: Gender) => () => {
    setGender(whose);
    setOpen(true);
  };
  const title = t('instantDate.NumberOfPeople');
  return (
    <>
      <StyledSubtitle>{title}</StyledSubtitle>
      <View style={styles.row}>
        <FormSelect name={t('meetUp.Men')} icon={man} value={people(manCount)} onPress={open(Gender.Man)} />
        <FormSelect
          name={t('meetUp.Women')}
          icon={woman}
          value={people(womanCount)}
          onPress={open(Gender.Woman)}
        />
      </View>
      <BottomPopUpModule
        isModalVisible={isOpen}
        menuTitle={title}
        isCancelButtonVisible
        onCancelModalHandler={() => setOpen(false)}
      >
        <SelectableList
          selectableListDataType={SelectableListDataType.BulletinBoardNumberOfPeople}
          data={[1, 2, 3, 4, 5].map((id) => ({ id, name: people(id) }))}
          onValueChange={({ id: value }) => {
            setOpen(false);
            onChangeValue({ gender, value });
          }}
        />
      </BottomPopUpModule>
    </>
  );
}
