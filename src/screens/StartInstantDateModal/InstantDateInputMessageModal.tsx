import { useEffect, useEffectEvent, useId, useRef, type RefObject } from 'react';
import { Keyboard, View } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';
import remove from '@assets/icons/circle_close_button.webp';

import { Gender } from '@/api/gender';
import { BottomSheet, crestSide } from '@/components/BottomSheet/BottomSheet';
import { SheetScrollView } from '@/components/BottomSheet/SheetScrollView';
import { openImagePickerActionSheet } from '@/components/imagePicker/imagePicker';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { Portrait } from '@/components/ProfileImage/Portrait';
import type { InputHandle } from '@/components/TextInput/TextInput';
import type { InstantDate } from '@/features/meetUp/instantDates/records';
import { applyInstantDateRequested, setInstantDateMessage } from '@/features/meetUp/offers/actions';
import { applyInstantDateSelector, instantDateMessageSelector } from '@/features/meetUp/offers/selectors';
import { convertMessageTemplate, withoutPartnerName } from '@/features/messageTemplate/partnerName';
import { messageTemplatesSelector } from '@/features/messageTemplate/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme } from '@/theme/theme';

import {
  StyledAddImage,
  StyledAddImageText,
  StyledArrow,
  StyledButtons,
  StyledCancel,
  StyledContent,
  StyledHeader,
  StyledHeading,
  StyledInput,
  StyledPhoto,
  StyledPhotoFrame,
  StyledRemain,
  StyledRemove,
  StyledRemoveIcon,
  StyledSend,
  StyledTemplates,
  StyledTemplatesText,
  StyledTitle,
} from './styles';

const text = (key: string, params?: Record<string, string | number>) =>
  t(`instantDate.inputMessage.${key}`, params);

const shortest = 10;
const longest = 200;

function chooseTemplate(): void {
  if (messageTemplatesSelector(getState())?.length !== 0) {
    navigateTo(RouteName.MessageTemplate, { type: 'readonly' });
  } else showAlert(text('noTemplateAlert.Title'), text('noTemplateAlert.Message'));
}

/**
 * Puts the poster's name into a template that she has chosen: the form opens again after it. As the form closes, it leaves
 * room for a name again, since the next offer may be another man's, also while the text is on its way: that may fail.
 */
function usePosterName({ profile }: InstantDate): void {
  const dispatch = useAppDispatch();
  const insert = useEffectEvent(() => {
    const template = instantDateMessageSelector(getState());
    const text = convertMessageTemplate(template, profile.name);
    if (text === template) return undefined;
    dispatch(setInstantDateMessage(text));
    return () => {
      const written = instantDateMessageSelector(getState());
      dispatch(setInstantDateMessage(withoutPartnerName(written, template, profile.name)));
    };
  });
  useEffect(() => insert(), []);
}

interface FormProps {
  offer: InstantDate;
  photo: PickedImage | undefined;
  onPhoto: (photo?: PickedImage) => void;
  onDismiss: () => void;
}

/** Alone in drawing a keystroke. */
function Form({
  offer,
  photo,
  onPhoto,
  onDismiss,
  input,
}: FormProps & { input: RefObject<InputHandle | null> }) {
  const dispatch = useAppDispatch();
  const accessoryId = useId();
  const message = useAppSelector(instantDateMessageSelector);
  const isSending = useAppSelector(applyInstantDateSelector(offer.id)) === 'requesting';
  usePosterName(offer);
  const trimmed = message.trim();
  const pick = () => openImagePickerActionSheet(onPhoto, onPhoto, true);
  const send = () => {
    Keyboard.dismiss();
    dispatch(
      applyInstantDateRequested({
        id: offer.id,
        userId: offer.profile.userId,
        name: offer.profile.name,
        message: trimmed,
        image: photo && `data:${photo.mime};base64,${photo.data}`,
      }),
    );
  };
  return (
    <StyledContent>
      <StyledHeader>
        <StyledTitle accessibilityRole="header">{text('Title', { num: shortest })}</StyledTitle>
        <StyledRemain $isOver={trimmed.length > longest}>
          {text('Remain', { remain: longest - trimmed.length })}
        </StyledRemain>
      </StyledHeader>
      {/* The field's frame needs room beside it while it has the focus. */}
      <SheetScrollView style={{ marginHorizontal: -2 }} contentContainerStyle={{ padding: 2 }}>
        <StyledInput
          ref={input}
          value={message}
          onChangeText={(next) => dispatch(setInstantDateMessage(next))}
          multiline
          placeholder={text('Placeholder')}
          accessibilityLabel={text('Title', { num: shortest })}
          selectionColor={theme.colors.quorelPurple.hex}
          inputAccessoryViewID={accessoryId}
          testID="InstantDateMessage"
        />
        <StyledTemplates onPress={chooseTemplate}>
          <StyledTemplatesText>{text('MessageTemplate')}</StyledTemplatesText>
          <StyledArrow source={arrow} resizeMode="contain" />
        </StyledTemplates>
        <StyledHeading>{t('instantDate.AddImageOrVideoTitle')}</StyledHeading>
        {photo ? (
          <StyledPhotoFrame>
            <StyledPhoto source={{ uri: photo.path }} />
            <StyledRemove accessibilityLabel={t('chat.DeleteImage')} onPress={() => onPhoto(undefined)}>
              <StyledRemoveIcon source={remove} />
            </StyledRemove>
          </StyledPhotoFrame>
        ) : (
          <StyledAddImage onPress={pick}>
            <StyledAddImageText>{t('instantDate.AddImage')}</StyledAddImageText>
          </StyledAddImage>
        )}
      </SheetScrollView>
      <StyledButtons>
        <StyledCancel text={text('Cancel')} textColor={theme.colors.greyText.hex} onPress={onDismiss} />
        <StyledSend
          disabled={trimmed.length < shortest || trimmed.length > longest}
          loading={isSending}
          onPress={send}
        >
          {text('Send')}
        </StyledSend>
      </StyledButtons>
      <KeyboardDoneBar nativeID={accessoryId} />
    </StyledContent>
  );
}

interface InstantDateInputMessageModalProps extends FormProps {
  isVisible: boolean;
}

/** In which a woman answers an offer, over its card. What she has written stays until it was sent, to whomever. */
export function InstantDateInputMessageModal({ isVisible, ...form }: InstantDateInputMessageModalProps) {
  const { profile } = form.offer;
  const input = useRef<InputHandle>(null);
  return (
    <BottomSheet
      place="stack"
      name={text('Title', { num: shortest })}
      isVisible={isVisible}
      onDismiss={form.onDismiss}
      onShown={() => input.current?.focus()}
      crest={
        <Portrait
          imageUrl={profile.profileImage ? { uri: profile.profileImage } : undefined}
          gender={Gender.Man}
          age={profile.age ?? undefined}
          userId={profile.userId}
          side={crestSide}
          borderColor={theme.colors.white.hex}
        />
      }
    >
      <View style={{ flexShrink: 1 }}>
        <Form {...form} input={input} />
      </View>
    </BottomSheet>
  );
}
