import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';

import arrow from '@assets/icons/arrow-right.webp';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { Input } from '@/components/Input/Input';
import { NextButton } from '@/components/NextButton/NextButton';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { postBlockPhoneActionRequested } from '@/features/blockPhone/actions';
import {
  isBlockPhoneRequestingSelector,
  isBlockPhoneSucceededSelector,
} from '@/features/blockPhone/selectors';
import { KarteView } from '@/features/karte/views';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { askToBlockContacts } from './blockContacts';
import { content, StyledArrow, StyledLink, StyledOr, StyledScene, StyledText } from './styles';
import { TestId } from './testId';

const schema = z.object({ phoneNumber: z.string().regex(/^(060|070|080|090)\d{4}\d{4}$/) });
const text = (key: string) => t(`settings.blockListPhoneNumber.${key}`);

/** Keeps acquaintances away by their phone numbers. */
export function BlockPhone() {
  const dispatch = useAppDispatch();
  const isRequesting = useAppSelector(isBlockPhoneRequestingSelector);
  const isBlocked = useAppSelector(isBlockPhoneSucceededSelector);
  const { control, handleSubmit, formState, reset } = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { phoneNumber: '' },
  });
  useKarteTracking(KarteView.blockMobilePhone);
  useEffect(() => {
    if (isBlocked) reset();
  }, [isBlocked, reset]);

  return (
    <>
      <ToastWhenDone isDone={isBlocked} message={text('Blocked')} />
      <StyledScene
        testID={TestId.BlockPhoneWrapper}
        contentContainerStyle={content}
        keyboardShouldPersistTaps="handled"
      >
        <StyledText>{text('ScreenDescription')}</StyledText>
        <Input
          control={control}
          name="phoneNumber"
          testID={TestId.BlockPhoneInput}
          placeholder={text('InputPhoneNumberPlaceHolder')}
          keyboardType="number-pad"
          returnKeyType="done"
        />
        <NextButton
          testID={TestId.SubmitBlockPhoneButton}
          disabled={!formState.isValid}
          onPress={() => void handleSubmit((phone) => dispatch(postBlockPhoneActionRequested(phone)))()}
        >
          {text('BlockPhoneButtonTitle')}
        </NextButton>
        <StyledOr>{text('OrText')}</StyledOr>
        <NextButton outlined testID={TestId.SubmitBulkBlockPhoneButton} onPress={askToBlockContacts}>
          {text('BulkBlockButtonText')}
        </NextButton>
        <StyledLink
          testID={TestId.ViewBlockPhoneListButton}
          onPress={() => navigateTo(RouteName.BlockPhoneList)}
        >
          <StyledText>{text('ViewCurrentBlockPhoneList')}</StyledText>
          <StyledArrow source={arrow} resizeMode="contain" />
        </StyledLink>
      </StyledScene>
      <DarkIndicator loading={isRequesting} />
    </>
  );
}

export const BlockPhoneOptions = settingsFormOptions('settings.blockListPhoneNumber.ScreenHeaderName');
