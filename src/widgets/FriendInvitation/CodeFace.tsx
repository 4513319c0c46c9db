/*
 * Lets the member type an invitation code and sends it, or skips the step. The form checks the
 * code at each change, which enables the send button; a valid code goes to the store as a request,
 * and the store's requesting flag comes back as the button's loading state. Skipping only hides
 * the invitation.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';

import phone from '@assets/icons/friend-invitation-modal/phone.webp';

import { acceptFriendInvitationRequested, hideFriendInvitation } from '@/features/friendInvitation/actions';
import { requestingSelector } from '@/features/friendInvitation/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import {
  StyledButtons,
  StyledCodeInput,
  StyledCodeRow,
  StyledNote,
  StyledPhone,
  StyledPlainText,
  StyledSendButton,
  StyledSkipButton,
  StyledTitle,
} from './styles';

/**
 * Trimming comes before the count, so spaces around a code do no harm: " ABCD1234 " passes as
 * eight characters. A space inside counts as one of the eight, and eight spaces alone shrink to
 * none and fail.
 */
const schema = z.object({ invitationCode: z.string().trim().length(8) });

export function CodeFace({ defaultValue = '' }: { defaultValue?: string }) {
  const dispatch = useAppDispatch();
  const isRequesting = useAppSelector(requestingSelector);
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { invitationCode: defaultValue },
  });
  // `handleSubmit` calls this only with a code that passed the schema, and hands over the trimmed
  // one.
  const send = handleSubmit(({ invitationCode }) => {
    // The keyboard's done key also ends up here and knows nothing of the button's state, so a
    // second request is stopped here as well.
    if (!isRequesting) dispatch(acceptFriendInvitationRequested(invitationCode));
  });
  return (
    <>
      <StyledTitle>{t('friendInvitation.InputTitle')}</StyledTitle>
      <StyledCodeRow>
        <StyledPhone source={phone} />
        <StyledCodeInput
          control={control}
          name="invitationCode"
          placeholder={t('friendInvitation.InputPlaceholder')}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          selectionColor={theme.colors.quorelPurple.hex}
          onSubmitEditing={() => void send()}
        />
      </StyledCodeRow>
      <StyledNote>{t('friendInvitation.FormNote')}</StyledNote>
      <StyledButtons>
        <StyledSkipButton onPress={() => dispatch(hideFriendInvitation())}>
          <StyledPlainText>{t('friendInvitation.Skip')}</StyledPlainText>
        </StyledSkipButton>
        <StyledSendButton disabled={!formState.isValid} loading={isRequesting} onPress={() => void send()}>
          {t('friendInvitation.Send')}
        </StyledSendButton>
      </StyledButtons>
    </>
  );
}
