/*
 * Takes a birthday in three number fields and moves the focus between them as they fill up or are
 * emptied. The values live in the caller's form; each field keeps only its focus, its last digits
 * and whether an input method is still writing. Every change is reported to the caller at once,
 * but cleaning the text and moving on wait until the writing is over.
 */
import { useRef, useState, type Ref } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { digitsOf } from '@/components/digitsOf';
import type { InputHandle } from '@/components/TextInput/TextInput';
import { TestId } from '@/features/register/testId';
import { t } from '@/localization/translate';

import type { Entries } from './step1Check';
import { StyledDateInput, StyledDateRow, StyledDateSlash } from './styles';

export type BirthdayPart = 'year' | 'month' | 'day';

interface BirthdayInputsProps {
  form: Pick<UseFormReturn<Entries>, 'control' | 'getValues' | 'setValue'>;
  keyboardBar: string;
  onType: (part: BirthdayPart, digits: string) => void;
}

interface PartInputProps extends BirthdayInputsProps {
  name: BirthdayPart;
  label: string;
  placeholder: string;
  testID: string;
  inputRef: Ref<InputHandle>;
  /** Also for the keyboard's own key to go on. */
  onFull: () => void;
  /**
   * The year passes none, as no field comes before it.
   */
  onEmptied?: () => void;
}

/** An input method still writes, which only browsers tell. */
const isComposing = (event: object): boolean => 'isComposing' in event && event.isComposing === true;

/**
 * What remains in `input` (placeholder, test id and ref) goes to the field untouched.
 */
function PartInput({ form, keyboardBar, onType, name, label, onFull, onEmptied, ...input }: PartInputProps) {
  const [isFocused, setFocused] = useState(false);
  const length = name === 'year' ? 4 : 2;
  // Set in `onChange` and read in `onChangeText`, so it needs the first to run before the second.
  // A ref makes the new value readable at once, without a render.
  const isBeingWritten = useRef(false);
  // Starts with what the form already holds, so clearing a prefilled field counts as emptying it.
  const last = useRef(digitsOf(form.getValues(name)));

  /** The field holds digits only; a text that changes while it is being written would be written twice. */
  const settle = (text: string) => {
    const digits = digitsOf(text);
    // Only the step from some digits to none counts; a rejected character in an empty field must
    // not send the focus back.
    const isEmptied = digits === '' && last.current !== '';
    last.current = digits;
    if (digits !== text) form.setValue(name, digits);
    // A month typed as "04" goes on by itself. A single "4" stays, since "4" could be unfinished,
    // and needs the keyboard's own key.
    if (digits.length === length) onFull();
    else if (isEmptied) onEmptied?.();
  };
  return (
    <StyledDateInput
      {...input}
      control={form.control}
      name={name}
      $wide={name === 'year'}
      $focused={isFocused}
      accessibilityLabel={label}
      maxLength={length}
      keyboardType="numeric"
      inputMode="numeric"
      autoComplete="off"
      submitBehavior="submit"
      inputAccessoryViewID={keyboardBar}
      onFocus={() => setFocused(true)}
      onBlur={() => {
        setFocused(false);
        // Catches text that was never settled because the field was left while an input method was
        // writing.
        form.setValue(name, digitsOf(form.getValues(name)));
      }}
      onSubmitEditing={onFull}
      onChange={({ nativeEvent }) => {
        isBeingWritten.current = isComposing(nativeEvent);
      }}
      onChangeText={(text) => {
        onType(name, digitsOf(text));
        if (!isBeingWritten.current) settle(text);
      }}
      onKeyUp={({ nativeEvent }) => {
        const text = form.getValues(name);
        // Settles what was skipped during the writing, once a key comes up outside it. Text that
        // is already plain digits is left alone, or each key up in a full field would move the
        // focus again.
        if (!isComposing(nativeEvent) && digitsOf(text) !== text) settle(text);
      }}
    />
  );
}

/** Three fields that pass the keyboard on when they are full, and back when they are emptied. */
export function BirthdayInputs(props: BirthdayInputsProps) {
  // The refs are held here because a single field doesn't know its neighbours; it only calls
  // `onFull` and `onEmptied`. The day has no next field, so when full it gives up the focus.
  const year = useRef<InputHandle>(null);
  const month = useRef<InputHandle>(null);
  const day = useRef<InputHandle>(null);
  return (
    <StyledDateRow>
      <PartInput
        {...props}
        name="year"
        label={t('registration.basic1.year')}
        placeholder="1980"
        testID={TestId.YearInput}
        inputRef={year}
        onFull={() => month.current?.focus()}
      />
      <StyledDateSlash>/</StyledDateSlash>
      <PartInput
        {...props}
        name="month"
        label={t('registration.basic1.month')}
        placeholder="04"
        testID={TestId.MonthInput}
        inputRef={month}
        onFull={() => day.current?.focus()}
        onEmptied={() => year.current?.focus()}
      />
      <StyledDateSlash>/</StyledDateSlash>
      <PartInput
        {...props}
        name="day"
        label={t('registration.basic1.day')}
        placeholder="24"
        testID={TestId.DayInput}
        inputRef={day}
        onFull={() => day.current?.blur()}
        onEmptied={() => month.current?.focus()}
      />
    </StyledDateRow>
  );
}
