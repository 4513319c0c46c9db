import { useState } from 'react';
import { Keyboard } from 'react-native';

import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { NextButton } from '@/components/NextButton/NextButton';
import { sendBulkMessagesRequestingSelector } from '@/features/bulkMessage/selectors';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { messageTemplateSelector } from '@/features/messageTemplate/selectors';
import { t } from '@/localization/translate';
import { getState } from '@/store/instance';

import { StyledFooter, StyledText } from './styles';

const accessoryId = 'bulkMessage';

export interface BulkMessageDraft {
  text: string;
  unticked: readonly number[];
}

interface BulkMessageFormProps {
  /** Who won't get it. */
  unticked: readonly number[];
  canSend: boolean;
  isSent: boolean;
  isSending: boolean;
  onSend: (text: string) => void;
}

/** What to say. It begins with the text that the member keeps for first messages. */
export function BulkMessageForm({ unticked, canSend, isSent, isSending, onSend }: BulkMessageFormProps) {
  const [text, setText] = useState(
    () =>
      draftOf<BulkMessageDraft>('bulkMessage')?.text ??
      messageTemplateSelector(getState())?.defaultMessage ??
      '',
  );
  useKeepDraft<BulkMessageDraft>(
    'bulkMessage',
    () => (isSent ? undefined : { text, unticked }),
    sendBulkMessagesRequestingSelector,
  );
  const message = text.trim();
  const send = () => {
    // What is typed on meanwhile would be lost with the screen.
    Keyboard.dismiss();
    onSend(message);
  };
  return (
    <StyledFooter>
      <StyledText
        multiline
        value={text}
        placeholder={t('messages.bulkSendMessage.Placeholder')}
        accessibilityLabel={t('messages.bulkSendMessage.Placeholder')}
        inputAccessoryViewID={accessoryId}
        onChangeText={setText}
      />
      <KeyboardDoneBar nativeID={accessoryId} />
      <NextButton disabled={!canSend || message === ''} loading={isSending} onPress={send}>
        {t('messages.bulkSendMessage.SendButtonTitle')}
      </NextButton>
      <FootSpace />
    </StyledFooter>
  );
}
