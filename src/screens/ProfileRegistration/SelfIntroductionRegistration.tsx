import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef, useState } from 'react';
import { useForm, type Control } from 'react-hook-form';
import styled from 'styled-components/native';
import { z } from 'zod';

import arrowRight from '@assets/icons/arrow-right.webp';

import { Image } from '@/components/Image/Image';
import { Input } from '@/components/Input/Input';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { ExampleSentenceKind } from '@/features/exampleSentence/records';
import { useExampleSentenceSelector } from '@/features/exampleSentence/selectors';
import { KarteView } from '@/features/karte/views';
import { updateMyProfileRequested } from '@/features/myProfile/actions';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { draftedTexts, useKeepTexts } from './drafts';
import { Remaining } from './Remaining';
import { Section } from './Section';
import { StepFrame } from './StepFrame';

const { Tweeting, SelfIntroduction } = ExampleSentenceKind;
const limits = { [Tweeting]: 60, [SelfIntroduction]: 500 };
const shortestIntroduction = 20;

const schema = z.object({
  tweeting: z.string().trim().min(1).max(limits.tweeting),
  selfIntroduction: z.string().trim().min(shortestIntroduction).max(limits.selfIntroduction),
});
type Texts = z.infer<typeof schema>;

const StyledInput = styled(Input)<{ $lines: number }>`
  height: ${({ $lines }) => $lines * 24 + 28}px;
  padding-top: 13px;
  padding-bottom: 13px;
  line-height: 24px;
`;

const StyledExampleLink = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-end;
  min-height: 44px;
`;

const StyledExampleText = styled(Text)`
  margin-right: 6px;
  color: ${theme.colors.quorelPurple.hex};
  font-weight: ${theme.fontWeights.bold.numerical};
`;

interface TextFieldProps {
  control: Control<Texts>;
  name: ExampleSentenceKind;
  label: string;
  placeholder: string;
  lines: number;
  note?: string;
}

const TextField = ({ control, name, label, placeholder, lines, note }: TextFieldProps) => (
  <Section
    label={label}
    note={note}
    remaining={<Remaining control={control} name={name} limit={limits[name]} />}
  >
    <StyledInput
      $lines={lines}
      control={control}
      name={name}
      accessibilityLabel={label}
      placeholder={placeholder}
      maxLength={limits[name]}
      multiline
      textAlignVertical="top"
      inputAccessoryViewID={name}
    />
    <StyledExampleLink
      accessibilityRole="link"
      testID={`UseExamples-${name}`}
      onPress={() => navigateTo(RouteName.ExampleSentence, { exampleSentenceKind: name })}
    >
      <StyledExampleText>
        {t('profileRegistration.selfIntroductionRegistration.UseExamples')}
      </StyledExampleText>
      <Image source={arrowRight} tintColor={theme.colors.quorelPurple.hex} style={{ width: 6, height: 10 }} />
    </StyledExampleLink>
    <KeyboardDoneBar nativeID={name} />
  </Section>
);

/** The member's own words, with examples to begin from. */
export function SelfIntroductionRegistration() {
  const dispatch = useAppDispatch();
  const example = useAppSelector(useExampleSentenceSelector);
  useKarteTracking(KarteView.registerationTweetIntroduction);
  const [defaultValues] = useState(() => draftedTexts(Tweeting, SelfIntroduction));
  const { control, handleSubmit, setValue, trigger, watch, formState } = useForm<Texts>({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues,
  });
  const { isValid } = formState;
  useKeepTexts(watch);

  // A step that opens again may hold a newer text than the example that was chosen for it.
  const isTaken = useRef(example !== undefined && defaultValues[example.exampleSentenceKind] !== '');
  useEffect(() => {
    if (example && !isTaken.current) setValue(example.exampleSentenceKind, example.value);
    isTaken.current = false;
    void trigger();
  }, [example, setValue, trigger]);

  const save = handleSubmit((texts) => {
    dispatch(updateMyProfileRequested(texts));
  });

  return (
    <StepFrame
      title={t('profileRegistration.selfIntroductionRegistration.Title')}
      isComplete={isValid}
      onSave={() => void save()}
      buttonText={t('profileRegistration.CompleteRegistering')}
    >
      <TextField
        control={control}
        name={Tweeting}
        label={t('profileRegistration.selfIntroductionRegistration.Tweeting')}
        placeholder={t('profileRegistration.selfIntroductionRegistration.TweetingPlaceholder')}
        lines={2}
      />
      <TextField
        control={control}
        name={SelfIntroduction}
        label={t('profileRegistration.selfIntroductionRegistration.SelfIntroduction')}
        placeholder={t('profileRegistration.selfIntroductionRegistration.SelfIntroductionPlaceholder')}
        lines={5}
        note={t('profileRegistration.selfIntroductionRegistration.SelfIntroductionLimit', {
          min: shortestIntroduction,
        })}
      />
    </StepFrame>
  );
}
