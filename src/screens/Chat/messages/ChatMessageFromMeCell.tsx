import dayjs from 'dayjs';
import { use } from 'react';
import { View } from 'react-native';

import check from '@assets/icons/chat/chat-read-check-icon.webp';

import { Gender } from '@/api/gender';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import type { HeldMessage } from '@/features/chat/messages';
import { isCanCheckReadStatusSelector } from '@/features/chat/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

import { styles } from './cellStyles';
import { MessageBody } from './MessageBody';
import { ReadMarkOffer } from './ReadMarkOffer';
import { RoomContext } from '../Room';

function Footer({ message }: { message: HeldMessage }) {
  const { partner } = use(RoomContext);
  const canSeeMarks = useAppSelector(isCanCheckReadStatusSelector);
  return (
    <View style={styles.footer}>
      {partner.gender === Gender.Woman && <ReadMarkOffer message={message} />}
      <View>
        {message.sending && <View accessibilityLabel={t('chat.Sending')} style={styles.underWay} />}
        <Text style={styles.time}>{dayjs(message.createdAt).format('HH:mm')}</Text>
      </View>
      {canSeeMarks && (
        <View style={styles.readPlace}>
          {message.is_read && (
            <>
              <Image source={check} resizeMode="contain" style={styles.checkmark} />
              <Text style={styles.read}>{t('chat.Read')}</Text>
            </>
          )}
        </View>
      )}
    </View>
  );
}

/** What the member sent, from the moment of sending on. */
export const ChatMessageFromMeCell = ({ message }: { message: HeldMessage }) => (
  <View testID="Message" style={[styles.row, styles.fromMe]}>
    {message.deleted_at === null && <Footer message={message} />}
    <MessageBody message={message} isMine />
  </View>
);
