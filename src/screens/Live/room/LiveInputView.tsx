/*
 * Lays out a viewer's row: the gift button, the text field, the send button and the gift sheet.
 * The text is kept here, while the store holds whether the sheet is open. Pressing send leads
 * through a few checks to a request, and the field is emptied at once. A comment that wasn't taken
 * comes back through the store and is put into the field again.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import send from '@assets/icons/chat/chat-send-button.webp';
import gift from '@assets/icons/live/gift_button.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { growing } from '@/components/TextInput/growing';
import { TextInput } from '@/components/TextInput/TextInput';
import { changeGiftFormVisible, postCommentRequested } from '@/features/live/actions';
import { unsentSelector } from '@/features/live/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { AccessFrom, BillingWebPageDictionary } from '@/routes/billingPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { leaveFor } from '../closing';
import { GiftForm } from './GiftForm';

const { colors } = theme;

/**
 * Buttons and an empty field are equally high at 44, and a radius of 22 makes the send button
 * round. As the field grows up to its limit, the buttons stay at the bottom of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 2 * unit, padding: 4 * unit },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  gift: { width: 20 * unit, height: 20 * unit },
  sendButton: { borderRadius: 22, backgroundColor: colors.darkBlur.hex },
  send: { width: 12 * unit, height: 12 * unit },
  off: { opacity: 0.4 },
  input: {
    flex: 1,
    minHeight: 44,
    maxHeight: 100 * unit,
    paddingHorizontal: 8 * unit,
    paddingVertical: 5 * unit,
    borderRadius: 22,
    lineHeight: 22,
    backgroundColor: colors.white.hex,
  },
});

/**
 * It can't be dismissed by a touch beside it, so the member has to pick one of the two buttons.
 */
const offerPlan = () =>
  showAlert(
    t('live.alerts.commentPayment.Header'),
    t('live.alerts.commentPayment.Body'),
    [
      { text: t('common.Cancel'), style: 'cancel' },
      {
        text: t('common.SeeMore'),
        // Closes the room before the billing page opens.
        onPress: () => leaveFor(BillingWebPageDictionary.PurchaseNormalCharging, AccessFrom.LiveMessageSend),
      },
    ],
    { cancelable: false },
  );

interface LiveInputViewProps {
  /** The caster has blocked this viewer. */
  incomingBlock?: boolean;
  /**
   * Goes along with each request from this row, for words and gifts alike.
   */
  uniqueKey: string;
}

/** Where a viewer writes, and gives. */
export function LiveInputView({ incomingBlock, uniqueKey }: LiveInputViewProps) {
  const dispatch = useAppDispatch();
  const myProfile = useAppSelector(myProfileSelector);
  const unsent = useAppSelector(unsentSelector);
  const [text, setText] = useState('');
  // Begins with what the store holds at mounting, so an older unsent comment isn't put into a
  // fresh field.
  const [returned, setReturned] = useState(unsent);
  // What wasn't taken comes back, unless something else has been typed by then.
  if (returned !== unsent) {
    // Set while rendering, and in any case, or the comparison above would never settle. If 'Hi'
    // was refused and the field is empty, 'Hi' returns. If 'Yo' stands there by then, 'Hi' counts
    // as seen and doesn't come back later either.
    setReturned(unsent);
    if (text === '' && unsent?.comment) setText(unsent.comment);
  }
  // Spaces alone can't be sent, but the text itself isn't trimmed: ' Hi ' goes out as typed.
  const isEmpty = text.trim() === '';

  function submit(): void {
    // Without a profile a press does nothing. In the two refusals below the text stays in the
    // field, and the missing plan is told before the block.
    if (!myProfile) return;
    if (myProfile.noChargingMember) offerPlan();
    else if (incomingBlock) showAlert(t('chat.alert.isIncomingBlocked.Title'));
    else {
      dispatch(postCommentRequested(uniqueKey, { comment: text }));
      // Emptying the field right away also makes room for the comment to return if it is refused.
      setText('');
      Keyboard.dismiss();
    }
  }

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityLabel={t('chat.Gift')}
        testID="AttachButton"
        onPress={() => dispatch(changeGiftFormVisible(true))}
        style={styles.button}
      >
        <Image source={gift} resizeMode="contain" style={styles.gift} />
      </Pressable>
      <TextInput
        multiline
        value={text}
        onChangeText={setText}
        placeholder={t('chat.TypeYourMessage')}
        accessibilityLabel={t('chat.TypeYourMessage')}
        style={[styles.input, growing]}
      />
      <Pressable
        accessibilityLabel={t('chat.alert.buttonLabel.Send')}
        testID="SendButton"
        disabled={isEmpty}
        onPress={submit}
        style={[styles.button, styles.sendButton, isEmpty && styles.off]}
      >
        <Image source={send} resizeMode="contain" style={styles.send} />
      </Pressable>
      <GiftForm uniqueKey={uniqueKey} />
    </View>
  );
}
