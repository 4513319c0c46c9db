import { use } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { styles } from './cellStyles';
import { isValidImageUrl } from './isValidImageUrl';
import type { BodyProps } from './MessageBody';
import { RoomContext } from './Room';

/** A photo, which a tap shows whole. */
export function PhotoBody({ message: { content, sending } }: BodyProps) {
  const { showImage } = use(RoomContext);
  return (
    <Pressable
      accessibilityLabel={t('common.Photo')}
      onPress={() => showImage(content ?? '')}
      testID="ChatImage"
      style={styles.photo}
    >
      <Image source={isValidImageUrl(content) ? { uri: content } : undefined} style={styles.photoImage} />
      {sending && (
        <View accessibilityLabel={t('chat.Sending')} style={styles.onItsWay}>
          <ActivityIndicator color={theme.colors.white.hex} />
        </View>
      )}
    </Pressable>
  );
}
