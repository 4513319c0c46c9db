/*
 * Shows the document that `IncomeForm` put in the store and uploads it on confirmation. The
 * picture travels through the store, not the route parameters, so the form has to store it before
 * it navigates here. The upload action carries both the picture and the callback that tells the
 * member it was sent.
 */
import { useEffect } from 'react';

import { balanced } from '@/components/balanced';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { flowHeader } from '@/components/GoBackCloseButton/flowHeader';
import { keepDocument, uploadRequested } from '@/features/incomeCertification/actions';
import { documentSelector, requestingSelector } from '@/features/incomeCertification/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useSentAlert } from '@/widgets/ReviewedScreen/useSentAlert';

import {
  StyledConfirmText,
  StyledConfirmNote,
  StyledFoot,
  StyledPhoto,
  StyledScreen,
  StyledScroller,
  StyledSend,
} from './styles';

/** The member looks at the document once more, and sends it. */
export function IncomeCertificationConfirm() {
  const dispatch = useAppDispatch();
  const photo = useAppSelector(documentSelector);
  const isSending = useAppSelector(requestingSelector);
  const tellSent = useSentAlert('incomeCertification.UpdateDocumentAlert');
  // The effect does nothing on mount; its cleanup dispatches `keepDocument` without a document
  // when the screen goes, the counterpart of the form's call with one.
  useEffect(() => () => void dispatch(keepDocument()), [dispatch]);
  // Without a document there is nothing to confirm, so the screen stays blank. The check comes
  // after the hooks, whose order must not vary, and lets the code below treat `photo` as present.
  if (!photo) return null;

  // The indicator follows the store's requesting flag, not the press itself. `photo` serves as
  // image source and as upload payload, so what the member sees is what is sent.
  return (
    <StyledScreen>
      <StyledScroller>
        <StyledPhoto source={{ uri: photo }} accessibilityLabel={t('common.Photo')} resizeMode="contain" />
        <StyledConfirmText {...balanced}>{t('incomeCertification.Confirm')}</StyledConfirmText>
        <StyledConfirmNote {...balanced}>{t('incomeCertification.SubmitNotification')}</StyledConfirmNote>
      </StyledScroller>
      <StyledFoot>
        <StyledSend onPress={() => dispatch(uploadRequested(photo, tellSent))}>
          {t('incomeCertification.Submit')}
        </StyledSend>
      </StyledFoot>
      <DarkIndicator loading={isSending} />
    </StyledScreen>
  );
}

export const IncomeCertificationConfirmOptions = flowHeader('incomeCertification.HeaderTitle');
