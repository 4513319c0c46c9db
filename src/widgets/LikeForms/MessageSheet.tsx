import { useRef, useState, type ComponentRef } from 'react';
import { Keyboard, View, type ImageSourcePropType } from 'react-native';

import type { Gender } from '@/api/gender';
import { balanced } from '@/components/balanced';
import { BottomSheet, crestSide } from '@/components/BottomSheet/BottomSheet';
import { Portrait } from '@/components/ProfileImage/Portrait';
import type { InputHandle } from '@/components/TextInput/TextInput';
import { keepDraft, type DraftKey } from '@/features/drafts/actions';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { KarteView } from '@/features/karte/views';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import {
  StyledCancel,
  StyledCancelText,
  StyledContent,
  StyledCount,
  StyledDescription,
  StyledInput,
  StyledNotice,
  StyledRow,
  StyledSend,
  StyledSendText,
  StyledTitle,
} from './styles';

interface Addressee {
  userId?: number;
  profileImage?: ImageSourcePropType;
  gender?: Gender;
}

interface MessageSheetProps {
  isVisible: boolean;
  /** Of the texts: the two sheets say the same things in words of their own. */
  section: 'likeWithMessage' | 'lookAtMeForm';
  /** What it costs, or why it costs nothing. */
  description: string;
  addressee: Addressee;
  draftKey: DraftKey;
  color: string;
  onSend: (message: string) => void;
  onClose: () => void;
  testIds: Record<'input' | 'cancel' | 'send', string>;
}

const longest = 200;

/** Alone in drawing a keystroke. */
function Composer({
  section,
  description,
  color,
  testIds,
  draftKey,
  onSend,
  onClose,
  inputRef,
}: Omit<MessageSheetProps, 'isVisible' | 'addressee'> & {
  inputRef: React.RefObject<InputHandle | null>;
}) {
  const text = (key: string, count?: number) => t(`profileDetail.${section}.${key}`, { count });
  const dispatch = useAppDispatch();
  const [message, setMessage] = useState(() => draftOf<string>(draftKey) ?? '');
  const [isSent, setSent] = useState(false);
  // From then on, what becomes of the message decides: the sheet may leave later than the answer comes.
  useKeepDraft(draftKey, () => (isSent ? draftOf<string>(draftKey) : message));
  const send = () => {
    dispatch(keepDraft(draftKey, message));
    setSent(true);
    onSend(message.trim());
  };
  const isEmpty = message.trim() === '';
  return (
    <StyledContent>
      <StyledTitle accessibilityRole="header">{text('Title')}</StyledTitle>
      <StyledDescription {...balanced}>{description}</StyledDescription>
      <StyledInput
        ref={inputRef}
        value={message}
        onChangeText={setMessage}
        multiline
        maxLength={longest}
        placeholder={text('Placeholder')}
        accessibilityLabel={text('Placeholder')}
        selectionColor={color}
        testID={testIds.input}
      />
      <StyledRow>
        <StyledCount>{text('WordsRemaining', longest - message.length)}</StyledCount>
        <StyledCancel onPress={onClose} testID={testIds.cancel}>
          <StyledCancelText>{text('Cancel')}</StyledCancelText>
        </StyledCancel>
        <StyledSend
          disabled={isEmpty}
          $color={isEmpty ? theme.colors.disabled.hex : color}
          onPress={send}
          testID={testIds.send}
        >
          <StyledSendText $isDisabled={isEmpty}>{text('Send')}</StyledSendText>
        </StyledSend>
      </StyledRow>
      <StyledNotice>{text('WarningMessage')}</StyledNotice>
    </StyledContent>
  );
}

/** Rises with the face of whom the message is for. What was typed to them is there again until it has been sent. */
export function MessageSheet({ isVisible, addressee, onClose, ...composer }: MessageSheetProps) {
  const { userId, gender, profileImage } = addressee;
  const input = useRef<ComponentRef<typeof StyledInput>>(null);
  useKarteTracking(KarteView.likeWithMessage, isVisible);
  const close = () => {
    Keyboard.dismiss();
    onClose();
  };
  return (
    <BottomSheet
      name={t(`profileDetail.${composer.section}.Title`)}
      isVisible={isVisible}
      onDismiss={close}
      // Beside the sheet only the keyboard goes: nobody loses a message by a stray tap.
      onPressBeside={Keyboard.dismiss}
      onShown={() => input.current?.focus()}
      crest={
        <Portrait
          imageUrl={profileImage}
          gender={gender}
          userId={userId}
          side={crestSide}
          borderColor={theme.colors.white.hex}
        />
      }
    >
      <View>
        <Composer key={composer.draftKey} {...composer} inputRef={input} onClose={close} />
      </View>
    </BottomSheet>
  );
}
