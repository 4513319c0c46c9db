import dayjs from 'dayjs';
import { memo, use } from 'react';
import { View } from 'react-native';

import blur from '@assets/icons/chat/chat-message-blur.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import type { HeldMessage } from '@/features/chat/messages';
import { t } from '@/localization/translate';
import { unit } from '@/theme/theme';
import { ChatAvatar } from '@/widgets/ChatHeader/ChatAvatar';

import { styles } from './cellStyles';
import { isDeletedPhoto, MessageBody } from './MessageBody';
import { RoomContext } from '../Room';

/** The same in all rows: one that is used again for another message keeps it as it is. */
const Avatar = memo(function Avatar() {
  return <ChatAvatar partner={use(RoomContext).partner} side={15 * unit} hitSlop={7} style={styles.avatar} />;
});

/** What the partner sent. Of a message that the member's plan doesn't include, nothing is shown. */
export function ChatMessageToMeCell({ message }: { message: HeldMessage }) {
  const { offerPlan } = use(RoomContext);
  return (
    <View testID="Message" style={styles.row}>
      {!isDeletedPhoto(message) && <Avatar />}
      {message.is_blur ? (
        <Pressable
          accessibilityLabel={t('chat.Hidden')}
          onPress={offerPlan}
          testID="BlurContainer"
          style={styles.hidden}
        >
          <Image source={blur} style={styles.fill} />
        </Pressable>
      ) : (
        <>
          <MessageBody message={message} isMine={false} />
          <View style={styles.footer}>
            <Text style={styles.time}>{dayjs(message.createdAt).format('HH:mm')}</Text>
          </View>
        </>
      )}
    </View>
  );
}
