/*
 * Asks whether the member was invited. A yes is handed to the parent, which swaps in the code
 * input and leaves the modal open; a no hides the invitation in the store, and the way on follows
 * from that closing.
 */
import { hideFriendInvitation } from '@/features/friendInvitation/actions';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';

import { StyledMainButton, StyledNote, StyledPlainButton, StyledPlainText, StyledTitle } from './styles';

export function QuestionFace({ onInvited }: { onInvited: () => void }) {
  const dispatch = useAppDispatch();
  return (
    <>
      <StyledTitle>{t('friendInvitation.MainText')}</StyledTitle>
      <StyledMainButton onPress={onInvited}>{t('friendInvitation.AcceptTheInvitation')}</StyledMainButton>
      <StyledPlainButton onPress={() => dispatch(hideFriendInvitation())}>
        <StyledPlainText>{t('friendInvitation.NotInvited')}</StyledPlainText>
      </StyledPlainButton>
      <StyledNote>{t('friendInvitation.InvitationNote')}</StyledNote>
    </>
  );
}
