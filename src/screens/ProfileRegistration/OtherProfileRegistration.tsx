import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';

import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { Input } from '@/components/Input/Input';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { KarteView } from '@/features/karte/views';
import { updateMyProfileRequested } from '@/features/myProfile/actions';
import { SearchFilterOptionsId } from '@/features/searchFilter/records';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { Chips } from './Chips';
import { draftedTexts, useDraft, useKeepTexts } from './drafts';
import { getMaster, useMaster } from './masters';
import { Remaining } from './Remaining';
import { Section } from './Section';
import { SelectBox } from './SelectBox';
import { StepFrame } from './StepFrame';
import { useIsMan } from './useIsMan';

const longestDream = 30;
const schema = z.object({ dream: z.string().trim().min(1).max(longestDream) });
const keyboardBar = 'inputAccessoryView';

/** The member's work, a man's income or a woman's dream, and what they wish for before a first date. */
export function OtherProfileRegistration() {
  const dispatch = useAppDispatch();
  const isMan = useIsMan();
  const requests = useMaster(SearchFilterOptionsId.RequestsUntilYouMeet);
  const [occupation, setOccupation] = useDraft('occupation');
  const [income, setIncome] = useDraft('income');
  const [requestsUntilYouMeetId, setRequestsUntilYouMeetId] = useDraft('requestsUntilYouMeetId');
  useKarteTracking(
    isMan
      ? KarteView.registerationJobIncomeRequestUntilMeet
      : KarteView.registerationJobDreamRequestUntilMeet,
  );
  const [defaultValues] = useState(() => draftedTexts('dream'));
  const { control, handleSubmit, trigger, watch, formState } = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues,
  });
  const { isValid } = formState;
  useKeepTexts(watch);
  useEffect(() => void trigger('dream'), [trigger]);

  const chosen = { occupationId: occupation?.id, requestsUntilYouMeetId };
  const saveDream = handleSubmit(({ dream }) => {
    dispatch(updateMyProfileRequested({ ...chosen, dream }));
  });
  const save = () =>
    isMan ? dispatch(updateMyProfileRequested({ ...chosen, incomeId: income?.id })) : void saveDream();

  return (
    <StepFrame
      title={t('profileRegistration.otherProfileRegistration.Title')}
      isComplete={
        occupation !== undefined &&
        requestsUntilYouMeetId !== undefined &&
        (isMan ? income !== undefined : isValid)
      }
      onSave={save}
    >
      <SelectBox
        label={t('profileRegistration.otherProfileRegistration.Occupation')}
        masterId={SearchFilterOptionsId.Occupation}
        chosen={occupation}
        onChoose={setOccupation}
      />
      {isMan ? (
        <SelectBox
          label={t('profileRegistration.otherProfileRegistration.Income')}
          masterId={SearchFilterOptionsId.AnnualIncome}
          chosen={income}
          onChoose={setIncome}
        />
      ) : (
        <Section
          label={t('profileRegistration.otherProfileRegistration.Dream')}
          remaining={<Remaining control={control} name="dream" limit={longestDream} />}
        >
          <Input
            control={control}
            name="dream"
            accessibilityLabel={t('profileRegistration.otherProfileRegistration.Dream')}
            placeholder={t('profileRegistration.otherProfileRegistration.DreamEx')}
            maxLength={longestDream}
            returnKeyType="done"
            textAlignVertical="center"
            inputAccessoryViewID={keyboardBar}
          />
        </Section>
      )}
      <Section label={t('profileRegistration.otherProfileRegistration.RequestsUntilYouMeet')}>
        {requests.isMissing ? (
          <MissingOptions {...requests.missing} />
        ) : (
          <Chips
            stacked
            entries={getMaster(requests.master)}
            selectedIds={[requestsUntilYouMeetId]}
            onPress={setRequestsUntilYouMeetId}
          />
        )}
      </Section>
      <KeyboardDoneBar nativeID={keyboardBar} />
    </StepFrame>
  );
}
