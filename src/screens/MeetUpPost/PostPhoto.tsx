import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import grayClose from '@assets/icons/meet-up-post/gray-close.webp';

import type { Gender } from '@/api/gender';
import { createStatelessAnimatableComponent } from '@/components/createStatelessAnimatableComponent/createStatelessAnimatableComponent';
import { Image } from '@/components/Image/Image';
import { openImagePickerActionSheet } from '@/components/imagePicker/imagePicker';
import { Pressable } from '@/components/Pressable/Pressable';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { theme, unit } from '@/theme/theme';

import { PictureExampleModal } from './PictureExampleModal';
import { TestId } from './testId';

const { colors, fontWeights } = theme;

const Frame = createStatelessAnimatableComponent(View);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-start',
    minHeight: 23 * unit,
    paddingHorizontal: 10 * unit,
    borderWidth: 1,
    borderRadius: 12 * unit,
    borderColor: colors.quorelPurple.hex,
  },
  label: { color: colors.quorelPurple.hex, fontWeight: fontWeights.bold.numerical },
  frame: { alignSelf: 'flex-start', marginTop: 8 * unit },
  photo: {
    width: 90 * unit,
    height: 90 * unit,
    borderRadius: 6 * unit,
    backgroundColor: colors.paleGray.hex,
  },
  // The button is larger than its cross, which stands on the photo's corner.
  remove: {
    position: 'absolute',
    top: -8 * unit,
    right: -8 * unit,
    width: 22 * unit,
    height: 22 * unit,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 12 * unit, height: 12 * unit },
});

/** A new photo, the one that the post has already, or none. */
export type PostPicture = PickedImage | { existing: string } | undefined;

interface PostPhotoProps {
  gender: Gender | undefined;
  picture: PostPicture;
  onChange: (picture: PostPicture) => void;
}

/** The photo that goes with a post, with the way to choose it. */
export function PostPhoto({ gender, picture, onChange }: PostPhotoProps) {
  const [isGuideOpen, setGuideOpen] = useState(false);
  /** The member goes on from the guide to the photos. */
  const [isChoosing, setChoosing] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const choose = () => {
    if (!isChoosing) return;
    setChoosing(false);
    openImagePickerActionSheet(onChange, onChange, true);
  };
  const uri = picture && ('existing' in picture ? picture.existing : picture.path);
  return (
    <>
      <RoundButton
        onPress={() => setGuideOpen(true)}
        style={styles.button}
        testID={TestId.UploadAPictureShowModalButton}
      >
        <Text style={styles.label}>
          {t(picture ? 'meetUpPost.ChangeThePicture' : 'meetUpPost.UploadAPicture')}
        </Text>
      </RoundButton>
      {uri !== undefined && (
        <Frame
          key={uri}
          animation={isLeaving ? 'bounceOut' : 'bounceIn'}
          duration={isLeaving ? 300 : 500}
          onAnimationEnd={() => {
            if (!isLeaving) return;
            setLeaving(false);
            onChange(undefined);
          }}
          style={styles.frame}
        >
          <Image source={{ uri }} style={styles.photo} />
          <Pressable
            accessibilityLabel={t('meetUpPost.RemoveThePicture')}
            onPress={() => setLeaving(true)}
            style={styles.remove}
          >
            <Image source={grayClose} style={styles.cross} />
          </Pressable>
        </Frame>
      )}
      <PictureExampleModal
        visible={isGuideOpen}
        gender={gender}
        onBackdropPress={() => setGuideOpen(false)}
        onUploadButtonPress={() => {
          setChoosing(true);
          setGuideOpen(false);
        }}
        onHidden={choose}
      />
    </>
  );
}
