import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { StyledError } from '@/components/FormMessage/FormMessage';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { forgotPasswordRequested } from '@/features/forgotPassword/actions';
import { isUnknownMemberSelector, requestingSelector } from '@/features/forgotPassword/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  StyledCloseWrapper,
  StyledEmailInput,
  StyledFormWrapper,
  StyledMainWrapper,
  StyledNextButton,
  StyledNextButtonWrapper,
  StyledScroller,
  StyledTitle,
  StyledWrapper,
} from './styles';

const TestId = {
  CloseButton: 'ForgotPasswordCloseButton',
  Wrapper: 'ForgotPasswordWrapper',
  EmailOrPhoneInput: 'EmailOrPhoneInputForgotPassword',
  SubmitButton: 'SubmitButtonForgotPassword',
} as const;

const schema = z.object({ emailOrPhone: z.string().min(1) });

/** Somebody who can't sign in asks for a link that sets a new password. */
export function ForgotPassword() {
  const dispatch = useAppDispatch();
  const isRequesting = useAppSelector(requestingSelector);
  const isUnknownMember = useAppSelector(isUnknownMemberSelector);
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { emailOrPhone: '' },
  });

  return (
    <StyledWrapper testID={TestId.Wrapper}>
      <StyledScroller>
        <StyledMainWrapper>
          <StyledCloseWrapper>
            <GoBackCloseButton testID={TestId.CloseButton} />
          </StyledCloseWrapper>
          <StyledTitle>{t('forgotPassword.titles.ResetYourLoginPassword')}</StyledTitle>
          <StyledFormWrapper>
            <StyledEmailInput
              control={control}
              name="emailOrPhone"
              testID={TestId.EmailOrPhoneInput}
              placeholder={t('login.enterEmailOrPhone')}
              returnKeyType="done"
            />
            {isUnknownMember && <StyledError>{t('forgotPassword.NoUserExists')}</StyledError>}
          </StyledFormWrapper>
        </StyledMainWrapper>
        <StyledNextButtonWrapper>
          <StyledNextButton
            testID={TestId.SubmitButton}
            disabled={!formState.isValid}
            onPress={handleSubmit(({ emailOrPhone }) => dispatch(forgotPasswordRequested(emailOrPhone)))}
          >
            {t('forgotPassword.SendLink')}
          </StyledNextButton>
        </StyledNextButtonWrapper>
      </StyledScroller>
      <DarkIndicator loading={isRequesting} />
    </StyledWrapper>
  );
}
