/*
 * Lets a member move, zoom and turn a photo below a fixed frame, and answers the request with the
 * part inside it. The choice lives in one shared value, `view`, counted in the picture's pixels;
 * gestures and buttons replace it, and an animated style turns it into a place on the screen
 * without rendering again. The stage has to be measured before anything can be drawn, as the
 * frame's size comes from it. Done converts the view to a crop, while Return and dismissal answer
 * without one.
 */
import { use, useState } from 'react';
import { Image, View, type ImageSourcePropType, type LayoutChangeEvent } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import rotateIcon from '@assets/icons/cropper/rotate.webp';
import zoomInIcon from '@assets/icons/cropper/zoom_in.webp';
import zoomOutIcon from '@assets/icons/cropper/zoom_out.webp';

import { balanced } from '@/components/balanced';
import { Overlay } from '@/components/Overlay/Overlay';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import type { Queued } from '@/platform/hosts/queue';
import { drawnCrops, type Crop, type DrawnCrop } from '@/platform/imagePicker/drawnCrops';

import { styles, veil } from './styles';
import { usePictureGestures } from './usePictureGestures';
import { toCrop, turned, wholePicture, zoomed } from './view';

/**
 * The button has no text, so `name` is what a screen reader says.
 */
function Tool({ icon, name, onPress }: { icon: ImageSourcePropType; name: string; onPress: () => void }) {
  return (
    <Pressable aria-label={name} onPress={onPress} style={styles.tool} pressedStyle={styles.pressed}>
      <Image source={icon} style={styles.icon} />
    </Pressable>
  );
}

interface PictureCropperProps {
  picture: Queued<DrawnCrop>;
  isVisible: boolean;
}

/** The member chooses the part that others will see. */
export function PictureCropper({ picture, isVisible }: PictureCropperProps) {
  // Read from the context itself, which gives null without a provider, where the library's own
  // hook would throw. The paddings then fall back to 0.
  const insets = use(SafeAreaInsetsContext);
  // The stage's measured size. Until the first layout it is zero, which makes `frame` 0 and keeps
  // picture and veil undrawn.
  const [room, setRoom] = useState({ width: 0, height: 0 });
  // The argument counts at the first render only; a later `picture` would not reset the view.
  const view = useSharedValue(wholePicture(picture));
  // The frame's width.
  const frame = Math.max(0, Math.min(room.width - 32, (room.height - 32) / picture.shape));
  const { stage, gesture } = usePictureGestures(view, frame, room);

  // `onDone` is called only if `remove` reports success, so that result decides whether the asker
  // hears this answer.
  const close = (crop?: Crop) => {
    if (drawnCrops.remove(picture.id)) picture.onDone(crop);
  };
  // A new layout, as after turning the phone, changes the frame but not the chosen part, since
  // `view` doesn't depend on screen sizes.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setRoom({ width: layout.width, height: layout.height });

  // The picture keeps its size and is only scaled: that is smooth.
  const whole = frame / Math.min(picture.width, picture.height / picture.shape);
  // The laid out size at which the widest possible part fills the frame. With a frame of 360 and a
  // square shape, a picture of 3000 by 4000 has `whole` 0.12 and is laid out at 360 by 480.
  const width = picture.width * whole;
  const height = picture.height * whole;
  // Zoomed to a `size` of 1500, that picture has `point` 0.24 and so a scale of 2. The shifts come
  // before turn and scale in the list, so they run along the screen's axes in screen units,
  // matching `x` and `y`, which are counted after the turns. While `frame` is 0, the check on
  // `whole` avoids dividing 0 by 0.
  const lying = useAnimatedStyle(() => {
    const now = view.get();
    // One pixel of the picture on the screen.
    const point = frame / now.size;
    return {
      transform: [
        { translateX: (now.width / 2 - now.x) * point },
        { translateY: (now.height / 2 - now.y) * point },
        { rotate: `${now.quarterTurns * 90}deg` },
        { scale: whole > 0 ? point / whole : 1 },
      ],
    };
  });

  // The veil's box is larger than the frame by its border on each side, so the clear middle is
  // exactly the frame. It lets touches through to the stage.
  return (
    <Overlay isVisible={isVisible} name={t('pictureCropper.Title')} onDismiss={() => close()}>
      <View
        style={[styles.screen, { paddingTop: insets?.top ?? 0, paddingBottom: (insets?.bottom ?? 0) + 12 }]}
      >
        <View style={styles.header}>
          <Pressable onPress={() => close()} style={styles.action}>
            <Text style={styles.actionText}>{t('common.Return')}</Text>
          </Pressable>
          <Text {...balanced} role="heading" numberOfLines={2} style={styles.title}>
            {t('pictureCropper.Title')}
          </Text>
          <Pressable onPress={() => close(toCrop(view.get()))} style={[styles.action, styles.atEnd]}>
            <Text style={[styles.actionText, styles.done]}>{t('common.Done')}</Text>
          </Pressable>
        </View>
        <GestureHandlerRootView style={styles.room}>
          <GestureDetector gesture={gesture}>
            <View ref={stage} testID="cropStage" style={styles.stage} onLayout={onLayout}>
              {frame > 0 && (
                <>
                  <Animated.Image
                    source={{ uri: picture.uri }}
                    style={[
                      styles.picture,
                      { width, height, left: (room.width - width) / 2, top: (room.height - height) / 2 },
                      lying,
                    ]}
                  />
                  <View
                    pointerEvents="none"
                    style={[
                      styles.veil,
                      {
                        left: (room.width - frame) / 2 - veil,
                        top: (room.height - frame * picture.shape) / 2 - veil,
                        width: frame + 2 * veil,
                        height: frame * picture.shape + 2 * veil,
                      },
                    ]}
                  >
                    <View style={styles.frame}>
                      <View style={[styles.thirds, styles.upright]} />
                      <View style={[styles.thirds, styles.level]} />
                    </View>
                  </View>
                </>
              )}
            </View>
          </GestureDetector>
        </GestureHandlerRootView>
        <View style={styles.tools}>
          <Tool
            icon={zoomOutIcon}
            name={t('pictureCropper.ZoomOut')}
            onPress={() => view.set(zoomed(view.get(), 1 / 1.25))}
          />
          <Tool
            icon={zoomInIcon}
            name={t('pictureCropper.ZoomIn')}
            onPress={() => view.set(zoomed(view.get(), 1.25))}
          />
          <Tool
            icon={rotateIcon}
            name={t('pictureCropper.Rotate')}
            onPress={() => view.set(turned(view.get()))}
          />
        </View>
      </View>
    </Overlay>
  );
}
