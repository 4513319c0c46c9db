/*
 * Collects birthday, place, nickname and a tick for age, and enables the Next button once all of
 * them hold. A keystroke goes into the store first; recheck then reads the entries back, stores
 * whether the birthday is valid and updates the local verdicts behind the error texts. The form
 * starts from the stored entries, and the place arrives through PrefecturePicker, which writes it
 * to the store itself. goOn works out the age from the stored birthday and submits, for some ages
 * after a question.
 */
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import arrowDown from '@assets/icons/arrow/arrow-angle-down-icon.webp';
import addressIcon from '@assets/icons/registration/address.webp';
import birthdayIcon from '@assets/icons/registration/birthday.webp';
import nicknameIcon from '@assets/icons/registration/nickname.webp';
import ticked from '@assets/icons/profile-registration/check_with_circle.webp';
import unticked from '@assets/icons/profile-registration/check_with_circle_gray.webp';

import { Checkbox } from '@/components/Checkbox/Checkbox';
import { StyledError } from '@/components/FormMessage/FormMessage';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { NextButton } from '@/components/NextButton/NextButton';
import { MessagePlace } from '@/components/RegistrationStep/MessagePlace';
import { KarteView } from '@/features/karte/views';
import {
  fetchPrefectures,
  setDOBDay,
  setDOBMonth,
  setDOBValidity,
  setDOBYear,
  setNickname,
  submitStep1,
} from '@/features/register/actions';
import { isAtLeast, parseBirthday } from '@/features/register/birthday';
import {
  dobValiditySelector,
  genderSelector,
  locationSelector,
  prefectureSelector,
} from '@/features/register/selectors';
import { TestId } from '@/features/register/testId';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { AlertForCheckIsStudent } from './AlertForCheckIsStudent';
import { BirthdayInputs, type BirthdayPart } from './BirthdayInputs';
import { FieldTitle } from './FieldTitle';
import { PrefecturePicker } from './PrefecturePicker';
import { StepFrame } from './StepFrame';
import { check, isBirthdayValid, unchecked, unlessSame, type Entries } from './step1Check';
import {
  StyledArrow,
  StyledCheckBox,
  StyledCheckBoxText,
  StyledCheckBoxWrapper,
  StyledHelper,
  StyledInput,
  StyledLocationInput,
  StyledLocationText,
} from './styles';

/**
 * The text fields and KeyboardDoneBar find each other by this id, so both have to use the same
 * one.
 */
const keyboardBar = 'inputAccessoryView';

/**
 * The keys are the names of the birthday parts, so typeBirthday can pick its action by part:
 * typing 5 as the month dispatches setDOBMonth('5').
 */
const storeBirthday = { year: setDOBYear, month: setDOBMonth, day: setDOBDay };

/**
 * Reads the store directly and not through a hook, since a hook's value would still be that of the
 * last render just after a dispatch. Birthday parts not yet given become empty strings, which the
 * form fields need.
 */
function storedEntries(): Entries {
  const { dobYear, dobMonth, dobDay, nickname } = getState().register;
  return { year: dobYear ?? '', month: dobMonth ?? '', day: dobDay ?? '', nickname };
}

/** Birthday, place and nickname. Everything is stored as it is typed, so that nothing is ever lost. */
export function Step1({ isSeen }: { isSeen: boolean }) {
  const dispatch = useAppDispatch();
  const isDobValid = useAppSelector(dobValiditySelector);
  const hasGender = useAppSelector((state) => genderSelector(state) !== null);
  const location = useAppSelector(locationSelector);
  const form = useForm<Entries>({ defaultValues: storedEntries() });
  const { control } = form;
  // Entries kept from before are judged at the first render, so someone who comes back need not
  // type to get a verdict.
  const [checked, setChecked] = useState(() => check(unchecked, storedEntries()));
  // The tick starts set and lives in this component alone. Clearing it disables the Next button
  // and changes nothing in the store.
  const [isAdult, setAdult] = useState(true);
  const [isPickerOpen, setPickerOpen] = useState(false);
  const [isNicknameFocused, setNicknameFocused] = useState(false);
  useKarteTracking(KarteView.registerationSexBirthday, isSeen);

  // Has to run after the dispatch of what was typed; before it, the verdict would lag one
  // keystroke behind.
  const recheck = () => {
    const entries = storedEntries();
    dispatch(setDOBValidity(isBirthdayValid(entries)));
    // check builds on the last verdict, so the updater form is used: it gets the newest one even
    // when updates are queued.
    setChecked((last) => unlessSame(last, check(last, entries)));
  };
  // Brings the stored validity in line with the stored birthday before anything is typed, as both
  // the button and the birthday error read it.
  useEffect(() => {
    dispatch(setDOBValidity(isBirthdayValid(storedEntries())));
  }, [dispatch]);

  const typeBirthday = (part: BirthdayPart, digits: string) => {
    dispatch(storeBirthday[part](digits));
    recheck();
  };

  const typeNickname = (nickname: string) => {
    dispatch(setNickname(nickname));
    recheck();
  };

  // A list that is already there is used again; null and an empty list both lead to a fetch. The
  // pop-up opens without waiting, and shows by itself how the fetch is getting on.
  const openPicker = () => {
    Keyboard.dismiss();
    // An empty list is what a failed fetch left behind.
    if (!prefectureSelector(getState())?.length) dispatch(fetchPrefectures());
    setPickerOpen(true);
  };

  const goOn = () => {
    Keyboard.dismiss();
    // Taken from the store and not from the form, so the age is worked out from the same values
    // that were checked.
    const { year, month, day } = storedEntries();
    const birthday = parseBirthday(year, month, day);
    // True for 18, 19 and 20: someone of 17 fails the first test and someone of 21 the second. A
    // birthday that can't be parsed skips both and is submitted without the question.
    const mayBeStudent = birthday && isAtLeast(18, birthday) && !isAtLeast(21, birthday);
    const submit = (isStudent: boolean) => void dispatch(submitStep1(isStudent));
    // The question gets submit as its callback, so nothing is sent until it is answered, and the
    // answer becomes isStudent.
    if (mayBeStudent) AlertForCheckIsStudent(submit);
    else submit(false);
  };

  // An empty name counts as missing, just like no place at all.
  const isLocationMissing = !location?.name;
  const { isValid, isBirthdayTyped, isNicknameTooLong, isNicknameTooShort } = checked;
  // The place, the birthday's validity and the gender come from the store, so a choice in the
  // picker updates the button without a recheck. The gender has no field here: without it the
  // button stays disabled.
  const isReady = isValid && !isLocationMissing && isDobValid && hasGender && isAdult;

  // The nickname's errors stand below the last field, so the end is asked for while that field has
  // the focus and one of them shows. The birthday error needs a typed birthday besides an invalid
  // one, so an untouched form is not blamed.
  return (
    <StepFrame
      testID={TestId.Step1Wrapper}
      showsEnd={isNicknameFocused && (isNicknameTooLong || isNicknameTooShort)}
      footer={
        <NextButton testID={TestId.NextButton1} disabled={!isReady} onPress={goOn}>
          {t('common.next')}
        </NextButton>
      }
    >
      <FieldTitle icon={birthdayIcon}>{t('registration.fields.Birthday')}</FieldTitle>
      <BirthdayInputs form={form} keyboardBar={keyboardBar} onType={typeBirthday} />
      <StyledHelper>
        {t('registration.basic1.birthdayHelper1')}
        {'\n'}
        {t('registration.basic1.birthdayHelper2')}
      </StyledHelper>
      <MessagePlace>
        {!isDobValid && isBirthdayTyped && (
          <StyledError testID={TestId.BirthdayError}>
            {t('registration.basic1.incorrectBirthday')}
          </StyledError>
        )}
      </MessagePlace>
      <StyledCheckBoxWrapper
        testID={TestId.ConfirmCheckbox}
        accessibilityRole="checkbox"
        aria-checked={isAdult}
        onPress={() => setAdult(!isAdult)}
      >
        <StyledCheckBox>
          <Checkbox
            imageSource={isAdult ? ticked : unticked}
            style={isAdult && { tintColor: theme.colors.checkboxBlue.hex }}
          />
        </StyledCheckBox>
        <StyledCheckBoxText>{t('registration.welcome.over18')}</StyledCheckBoxText>
      </StyledCheckBoxWrapper>

      <FieldTitle icon={addressIcon}>{t('registration.fields.Address')}</FieldTitle>
      <StyledLocationInput
        testID={TestId.LocationWrapper}
        accessibilityRole="button"
        accessibilityLabel={location?.name || t('registration.basic2.locationPlaceholder')}
        $focused={isPickerOpen}
        onPress={openPicker}
      >
        <StyledLocationText $chosen={!isLocationMissing}>
          {location?.name || t('registration.basic2.locationPlaceholder')}
        </StyledLocationText>
        <StyledArrow source={arrowDown} />
      </StyledLocationInput>
      <MessagePlace>
        {isLocationMissing && (
          <StyledError testID={TestId.LocationError}>{t('registration.basic2.locationError')}</StyledError>
        )}
      </MessagePlace>

      <FieldTitle icon={nicknameIcon}>{t('registration.fields.Nickname')}</FieldTitle>
      <StyledInput
        control={control}
        name="nickname"
        testID={TestId.NicknameInput}
        $focused={isNicknameFocused}
        onFocus={() => setNicknameFocused(true)}
        onBlur={() => setNicknameFocused(false)}
        inputAccessoryViewID={keyboardBar}
        placeholder={t('registration.basic2.nicknamePlaceholder')}
        autoCapitalize="none"
        autoComplete="off"
        returnKeyType="done"
        onChangeText={typeNickname}
      />
      <StyledHelper>{t('registration.basic2.nicknameHelper')}</StyledHelper>
      {isNicknameTooLong && (
        <StyledError testID={TestId.NicknameMaxError}>{t('registration.basic2.maxLengthError')}</StyledError>
      )}
      {isNicknameTooShort && (
        <StyledError testID={TestId.NicknameMinError}>{t('registration.basic2.minLengthError')}</StyledError>
      )}

      <PrefecturePicker isOpen={isPickerOpen} onClose={() => setPickerOpen(false)} />
      <KeyboardDoneBar nativeID={keyboardBar} />
    </StepFrame>
  );
}
