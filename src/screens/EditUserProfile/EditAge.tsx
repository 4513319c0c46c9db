/*
 * Lets the member pick a new birthday, showing the current date above the chosen one, each with
 * its age. The chosen date stays in local state until the save button in the header dispatches it.
 * The callback handed along then sets isSaved, on which EditorFrame shows its toast and goes back.
 * A birthday with a confirmed age can still be picked here, but saving it brings only a warning.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useLayoutEffect, useState } from 'react';
import styled from 'styled-components/native';

import birthdayIcon from '@assets/icons/birthday/birthday_icon.webp';

import { DateTimePicker } from '@/components/DateTimePicker/DateTimePicker';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { updateBirthday } from '@/features/editProfile/actions';
import { myProfileSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { EditorFrame } from './EditorFrame';
import { editorHeader } from './header';
import { SaveButton } from './SaveButton';
import { margin, StyledCaption, StyledRow, StyledRowText, StyledSection, StyledTitle } from './styles';

export const TestId = { Wrapper: 'EditAgeWrapper' } as const;

const { boxShadow, colors, fontSizes } = theme;

const StyledDateRow = styled(StyledRow)`
  margin: ${5 * unit}px ${margin}px 0;
  padding: 0 ${8 * unit}px;
  border-radius: ${5 * unit}px;
  background-color: ${colors.white.hex};
  box-shadow: ${boxShadow.general};
  elevation: 3;
`;

const StyledHeading = styled(StyledTitle)`
  margin-top: ${12 * unit}px;
  padding: 0 ${margin}px;
`;

const StyledIcon = styled(Image)`
  width: ${12 * unit}px;
  height: ${12 * unit}px;
  margin-right: ${5 * unit}px;
`;

const StyledAge = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

const text = (key: string) => t(`editUserProfile.editAge.${key}`);
/**
 * Day and month keep two digits, as in 2001/03/09.
 */
const shown = (date: Date | string) => dayjs(date).format('YYYY/MM/DD');

interface DateRowProps {
  title: string;
  date: Date | string | undefined;
  age: number | undefined;
  /**
   * Leaving this out makes the row read-only: it is disabled and announced as a group.
   */
  onPress?: () => void;
}

const DateRow = ({ title, date, age, onPress }: DateRowProps) => {
  // Age is compared with undefined so that an age of 0 still shows. Missing parts become empty
  // strings, which the filter below drops from the accessibility label, so no stray commas are
  // read out.
  const [day, years] = [date ? shown(date) : '', age === undefined ? '' : t('common.Age', { age })];
  return (
    <>
      <StyledHeading>{title}</StyledHeading>
      <StyledDateRow
        accessibilityLabel={[title, day, years].filter(Boolean).join(', ')}
        role={onPress ? undefined : 'group'}
        disabled={!onPress}
        onPress={onPress}
      >
        <StyledIcon source={birthdayIcon} resizeMode="contain" />
        <StyledRowText>{day}</StyledRowText>
        <StyledAge>{years}</StyledAge>
      </StyledDateRow>
    </>
  );
};

/** The member's birthday. Once a document has proved it, it stays. */
export function EditAge() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { birthday, age, ageConfirmedAt } = useAppSelector(myProfileSelector) ?? {};
  // Made once by the initialiser, so the picker gets the same Date on every render, both as its
  // latest day and as its starting point before anything is chosen.
  const [today] = useState(() => new Date());
  const [isPickerOpen, setPickerOpen] = useState(false);
  const [chosen, setChosen] = useState<Date>();
  // Set by the callback of updateBirthday. It also disables the save button, so the same date
  // can't be sent again while the toast is up.
  const [isSaved, setSaved] = useState(false);

  // The header lies outside this component's tree, so the button is handed over through the
  // navigation options. As save closes over chosen and ageConfirmedAt, both must stay among the
  // dependencies; otherwise the header would keep an older function and send an older date. A
  // layout effect updates the button before the screen is painted.
  useLayoutEffect(() => {
    const save = () => {
      // Guards the call itself, and narrows chosen to a Date for updateBirthday.
      if (!chosen) return;
      if (ageConfirmedAt) showAlert(text('AgeConfirmedAtWarn'));
      else dispatch(updateBirthday(chosen, () => setSaved(true)));
    };
    navigation.setOptions({
      headerRight: () => <SaveButton isEnabled={chosen !== undefined && !isSaved} onPress={save} />,
    });
  }, [navigation, dispatch, chosen, ageConfirmedAt, isSaved]);

  // The first row shows the age that came with the profile, the second one counts full years up to
  // now: for a birthday on 15 June 2000 that is 23 on 14 June 2024 and 24 a day later.
  return (
    <EditorFrame route={RouteName.EditAge} isSaved={isSaved} testID={TestId.Wrapper}>
      <DateRow title={text('CurrentDate')} date={birthday} age={age} />
      <DateRow
        title={text('NewDate')}
        date={chosen}
        age={chosen && dayjs().diff(chosen, 'year')}
        onPress={() => setPickerOpen(true)}
      />
      <StyledSection>
        <StyledCaption>{text('Caption')}</StyledCaption>
      </StyledSection>
      <DateTimePicker
        isVisible={isPickerOpen}
        mode="date"
        display="spinner"
        date={chosen ?? today}
        maximumDate={today}
        locale={t('common.locale')}
        headerTextIOS={t('ageCertification.updateBirthdayAlert.PickerTitleIOS')}
        confirmTextIOS={t('common.OK')}
        onConfirm={(date) => {
          // Closes the picker on confirming as on cancelling; cancelling leaves an earlier choice
          // as it was.
          setPickerOpen(false);
          setChosen(date);
        }}
        onCancel={() => setPickerOpen(false)}
      />
    </EditorFrame>
  );
}

/**
 * No save button here: it depends on the state of the screen, so the layout effect adds it.
 */
export const EditAgeOptions = editorHeader('editUserProfile.navigationHeaderTitle.EditAge');
