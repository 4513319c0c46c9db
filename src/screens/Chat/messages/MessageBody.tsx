import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';
import phone from '@assets/icons/chat/calls_phone_fill_icon.webp';
import chatIcon from '@assets/icons/chat/chat-quorel-icon.webp';
import circleIcon from '@assets/icons/quorel_circle_icon.webp';

import { balanced } from '@/components/balanced';
import { fittedWordSize } from '@/components/fittedFontSize';
import { Image } from '@/components/Image/Image';
import { LinkedText } from '@/components/LinkedText/LinkedText';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { useTooltip } from '@/components/Tooltip/useTooltip';
import type { HeldMessage } from '@/features/chat/messages';
import { GiftType } from '@/features/giftModal/giftType';
import { giftsSelector } from '@/features/giftModal/selectors';
import { t } from '@/localization/translate';
import { copyText } from '@/platform/clipboard/clipboard';
import { AccessFrom } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { appointmentRoom, styles } from './cellStyles';
import { PhotoBody } from './PhotoBody';

export interface BodyProps {
  message: HeldMessage;
  isMine: boolean;
}

const bubble = (isMine: boolean) => [styles.bubble, isMine ? styles.mine : styles.theirs];
const words = (isMine: boolean) => [styles.text, isMine ? styles.mineText : styles.theirsText];

/** Android selects no text that can be held down; there a long press offers to copy all of it. */
function Copyable({ text, isMine, children }: { text: string; isMine: boolean; children: ReactNode }) {
  const { show, tooltip } = useTooltip(t('chat.Copy'), () => void copyText(text).catch(() => undefined));
  return (
    <>
      <Pressable accessible={false} onLongPress={show} style={bubble(isMine)}>
        {children}
      </Pressable>
      {tooltip}
    </>
  );
}

function TextBody({ message: { content }, isMine }: BodyProps) {
  const text = (
    <LinkedText
      accessFrom={AccessFrom.MessageDetail}
      selectable={!isMine || Platform.OS !== 'android'}
      style={words(isMine)}
      linkStyle={isMine ? styles.mineText : undefined}
    >
      {content ?? ''}
    </LinkedText>
  );
  if (Platform.OS !== 'android') return <View style={bubble(isMine)}>{text}</View>;
  return (
    <Copyable text={content ?? ''} isMine={isMine}>
      {text}
    </Copyable>
  );
}

/** A proposed date; it opens where dates are arranged. */
function AppointmentBody({ message: { content, option_id: scheduleId }, isMine }: BodyProps) {
  const box = [bubble(isMine), styles.withIcon, styles.appointment];
  const fontSize = fittedWordSize(content ?? '', appointmentRoom, theme.fontSizes.medium.pixels);
  const row = (
    <>
      <Image
        source={chatIcon}
        resizeMode="contain"
        tintColor={isMine ? theme.colors.white.hex : undefined}
        style={styles.chatIcon}
      />
      <Text {...balanced} style={[words(isMine), styles.noticeText, { fontSize }]}>
        {content}
      </Text>
    </>
  );
  if (scheduleId === null) return <View style={box}>{row}</View>;
  return (
    <Pressable onPress={() => navigateTo(RouteName.Schedule, { scheduleId })} style={box}>
      {row}
      <Image
        source={arrow}
        resizeMode="contain"
        tintColor={(isMine ? theme.colors.white : theme.colors.quorelPurple).hex}
        style={styles.arrow}
      />
    </Pressable>
  );
}

const callNames = { voice_call: 'calls.VoiceCall', video_call: 'calls.VideoCall' };

function CallBody({ message: { type, content }, isMine }: BodyProps) {
  const name = type === 'video_call' ? callNames.video_call : callNames.voice_call;
  const unanswered = isMine ? 'calls.chat.NoResponse' : 'calls.chat.MissedCall';
  return (
    <View style={[styles.call, isMine ? styles.callFromMe : styles.callToMe]}>
      <Image source={phone} resizeMode="contain" style={styles.chatIcon} />
      <Text style={styles.callText}>{t(content ? name : unanswered)}</Text>
      {content ? <Text style={styles.time}>{content}</Text> : null}
    </View>
  );
}

const NoticeBody = ({ message: { content }, isMine }: BodyProps) => (
  <View style={[bubble(isMine), styles.withIcon, styles.notice]}>
    <Image source={circleIcon} resizeMode="contain" style={styles.circleIcon} />
    <Text style={[words(isMine), styles.noticeText]}>{content}</Text>
  </View>
);

function GiftBody({ message: { gift_id: giftId } }: BodyProps) {
  const gift = useAppSelector(giftsSelector(GiftType.Message)).find(({ id }) => id === giftId);
  return (
    <Image
      source={gift && { uri: gift.image }}
      accessible
      accessibilityLabel={gift?.name ?? t('chat.Gift')}
      resizeMode="contain"
      style={styles.gift}
    />
  );
}

const DeletedBody = ({ message: { content } }: BodyProps) => (
  <View style={styles.deleted}>
    <Text style={styles.deletedText}>{content}</Text>
  </View>
);

const bodies: Record<HeldMessage['type'], (props: BodyProps) => ReactNode> = {
  text: TextBody,
  photo: PhotoBody,
  appointment: AppointmentBody,
  voice_call: CallBody,
  video_call: CallBody,
  instant_date: NoticeBody,
  instant_date_message: TextBody,
  instant_date_image: PhotoBody,
  gift: GiftBody,
  gift_message: NoticeBody,
};

const isPhoto = ({ type }: HeldMessage) => type === 'photo' || type === 'instant_date_image';

/** In place of a deleted photo stands a notice. */
export const isDeletedPhoto = (message: HeldMessage): boolean =>
  isPhoto(message) && message.deleted_at !== null;

/** What was sent, drawn after its kind. */
export function MessageBody(props: BodyProps) {
  const Body = isDeletedPhoto(props.message) ? DeletedBody : bodies[props.message.type];
  return <Body {...props} />;
}
