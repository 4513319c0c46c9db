import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useMemo, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import styled from 'styled-components/native';
import { z } from 'zod';

import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { focusOnInput } from '@/components/focusOnInput';
import { Input } from '@/components/Input/Input';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { MessagePlace } from '@/components/RegistrationStep/MessagePlace';
import { Text } from '@/components/Text/Text';
import type { InputHandle } from '@/components/TextInput/TextInput';
import { KarteView } from '@/features/karte/views';
import { updateMyProfileRequested } from '@/features/myProfile/actions';
import { fetchBodyShapeMasterRequest } from '@/features/profileRegistration/actions';
import {
  bodyShapeSelectorItemsSelector,
  bodyShapesMissingSelector,
} from '@/features/profileRegistration/selectors';
import { SearchFilterOptionsId } from '@/features/searchFilter/records';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { Chips } from './Chips';
import { draftedTexts, useDraft, useKeepTexts } from './drafts';
import { getMaster, useMaster } from './masters';
import { Section } from './Section';
import { StepFrame } from './StepFrame';
import { StyledError } from './styles';

const StyledHeightRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

const StyledHeightInput = styled(Input)`
  width: 120px;
  min-height: 50px;
  font-size: ${theme.fontSizes.larger.pixels}px;
  font-weight: ${theme.fontWeights.bold.numerical};
  text-align: center;
`;

const StyledUnit = styled(Text)`
  margin-left: 10px;
  font-size: ${theme.fontSizes.medium.pixels}px;
`;

const keyboardBar = 'HeightKeyboardBar';

/** Japanese keyboards also write wide digits. */
const toNumber = (text: string) => (text.trim() ? Number(text.normalize('NFKC')) : NaN);

/** A height that is no number, or none yet, is wrong without a word about it. */
const heightSchema = (min: number, max: number) =>
  z.object({
    height: z
      .string()
      .transform(toNumber)
      .refine((height) => !Number.isNaN(height), { message: '', abort: true })
      .refine((height) => height >= min && height <= max, {
        message: t('profileRegistration.basicProfileRegistration.HeightError', { min, max }),
      }),
  });

/** The member's height and figure. */
export function BasicProfileRegistration({ focus = true }: { focus?: boolean }) {
  const dispatch = useAppDispatch();
  const { master, isMissing, missing } = useMaster(SearchFilterOptionsId.Height);
  const bodyShapes = useAppSelector(bodyShapeSelectorItemsSelector);
  const areBodyShapesMissing = useAppSelector(bodyShapesMissingSelector);
  const [bodyShapeId, setBodyShapeId] = useDraft('bodyShapeId');
  const heightInput = useRef<InputHandle>(null);
  useKarteTracking(KarteView.registerationHeightFigure);

  const resolver = useMemo(() => {
    const heights = getMaster(master);
    return zodResolver(heightSchema(heights[0]?.id ?? 0, heights.at(-1)?.id ?? 0));
  }, [master]);
  const [defaultValues] = useState(() => draftedTexts('height'));
  const { control, handleSubmit, trigger, watch, formState } = useForm({
    resolver,
    mode: 'onChange',
    defaultValues,
  });
  const { isValid, errors } = formState;
  useKeepTexts(watch);

  useEffect(() => {
    if (isMissing) return;
    void trigger('height');
    if (focus) focusOnInput(heightInput)();
  }, [focus, isMissing, trigger, resolver]);

  const hasBodyShapes = bodyShapes.length > 0;
  useEffect(() => {
    // Once; after a failure the member decides.
    if (!hasBodyShapes) dispatch(fetchBodyShapeMasterRequest());
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- see above
  }, []);

  const save = handleSubmit(({ height }) => {
    dispatch(updateMyProfileRequested({ height, bodyShapeId }));
  });

  return (
    <StepFrame
      title={t('profileRegistration.basicProfileRegistration.Title')}
      isComplete={isValid && bodyShapeId !== undefined}
      onSave={() => void save()}
    >
      <Section label={t('profileRegistration.basicProfileRegistration.Height')}>
        {isMissing ? (
          <MissingOptions {...missing} />
        ) : (
          <StyledHeightRow>
            <StyledHeightInput
              control={control}
              name="height"
              inputRef={heightInput}
              accessibilityLabel={t('profileRegistration.basicProfileRegistration.Height')}
              placeholder=""
              keyboardType="number-pad"
              returnKeyType="done"
              maxLength={3}
              inputAccessoryViewID={keyboardBar}
            />
            <StyledUnit>{t('profileRegistration.basicProfileRegistration.Cm')}</StyledUnit>
          </StyledHeightRow>
        )}
        <MessagePlace>
          {errors.height?.message ? <StyledError>{errors.height.message}</StyledError> : null}
        </MessagePlace>
      </Section>
      <Section label={t('profileRegistration.basicProfileRegistration.BodyShape')}>
        {hasBodyShapes ? (
          <Chips entries={bodyShapes} selectedIds={[bodyShapeId]} onPress={setBodyShapeId} />
        ) : (
          <MissingOptions
            isLoading={!areBodyShapesMissing}
            onRetry={() => dispatch(fetchBodyShapeMasterRequest())}
          />
        )}
      </Section>
      <KeyboardDoneBar nativeID={keyboardBar} />
    </StepFrame>
  );
}
