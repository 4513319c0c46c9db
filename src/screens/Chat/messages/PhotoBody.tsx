/*
 * Draws a photo message as a pressable square: a tap hands its content to the room's `showImage`,
 * and a long press opens a tooltip for deleting it. The tooltip's action is an alert, and only the
 * alert's Delete button dispatches the request. One busy state, joined from the store and from the
 * message's own `sending`, lays a spinner over the picture and takes the long press away.
 */
import { use, useState } from 'react';
import { View } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Spinner } from '@/components/Spinner/Spinner';
import { useTooltip } from '@/components/Tooltip/useTooltip';
import { deleteChatImageRequested } from '@/features/chat/actions';
import { isDeletingImageSelector } from '@/features/chat/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { styles } from './cellStyles';
import { isValidImageUrl } from './isValidImageUrl';
import type { BodyProps } from './MessageBody';
import { RoomContext } from '../Room';

/** When a photo has reached the service its address changes; the old picture stays until the new one is there. */
function SteadyImage({ uri }: { uri: string }) {
  // The last address that has loaded. While it differs from `uri`, the old image lies beneath the
  // new one; `onLoad` then makes them equal and the old one goes. A new image that never loads
  // leaves the old one in place.
  const [shown, setShown] = useState(uri);
  return (
    <>
      {shown !== uri && <Image source={{ uri: shown }} style={styles.photoImage} />}
      <Image source={{ uri }} onLoad={() => setShown(uri)} style={styles.photoImage} />
    </>
  );
}

/** Asks first: the photo disappears for both. */
function useDeletion(messageId: number) {
  const { roomId } = use(RoomContext);
  const dispatch = useAppDispatch();
  const text = (key: string) => t(`chat.alert.deleteImage.${key}`);
  return () =>
    showAlert(text('Title'), text('Message'), [
      { text: text('Cancel'), style: 'cancel' },
      {
        text: text('Delete'),
        style: 'destructive',
        onPress: () => dispatch(deleteChatImageRequested({ roomId, messageId })),
      },
    ]);
}

/** A photo, which a tap shows whole. The member's own can be deleted once it has arrived. */
export function PhotoBody({ message, isMine }: BodyProps) {
  // As the key of `SteadyImage`, `temporaryId` keeps that component mounted when `id` changes;
  // keyed by `id`, it would lose the old picture.
  const { content, sending, id, temporaryId = id } = message;
  const { showImage } = use(RoomContext);
  const { show, tooltip } = useTooltip(t('chat.DeleteImage'), useDeletion(id));
  // Either reason withholds the long press, so no second deletion starts while one is running.
  const isBusy = useAppSelector(isDeletingImageSelector(id)) || sending !== undefined;
  return (
    <>
      <Pressable
        accessibilityLabel={t('common.Photo')}
        onPress={() => showImage(content ?? '')}
        onLongPress={isMine && !isBusy ? show : undefined}
        testID="ChatImage"
        style={styles.photo}
      >
        {isValidImageUrl(content) && <SteadyImage key={temporaryId} uri={content} />}
        {isBusy && (
          <View accessibilityLabel={sending && t('chat.Sending')} style={styles.onItsWay}>
            <Spinner color={theme.colors.white.hex} />
          </View>
        )}
      </Pressable>
      {tooltip}
    </>
  );
}
