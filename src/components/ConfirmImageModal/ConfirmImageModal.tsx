/*
 * Shows one zoomable picture over the whole screen, with a button to close it and, if saving is
 * allowed, a menu. The caller owns the visible flag and the picture; the inner viewer keeps only
 * the state of its confirmation. The close button, pulling the picture away and the overlay's
 * dismissal all end in the same onClose, and the caller has to lower the flag there. A save goes
 * from the menu to the photo library and, on success, on to the toast.
 */
import { useState } from 'react';
import styled from 'styled-components/native';

import closeWhite from '@assets/icons/close_btn_white.webp';
import check from '@assets/icons/profile-detail/check.webp';

import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { Image } from '@/components/Image/Image';
import { MenuButton } from '@/components/MenuButton/MenuButton';
import { Overlay } from '@/components/Overlay/Overlay';
import { Pressable } from '@/components/Pressable/Pressable';
import { ZoomableView } from '@/components/ZoomableView/ZoomableView';
import { t } from '@/localization/translate';
import { savePicture } from '@/platform/mediaLibrary/mediaLibrary';
import { theme, unit } from '@/theme/theme';

export interface ConfirmImageProps {
  visible: boolean;
  /** The picture's address. */
  imageSource: string;
  /** Offers to put the picture among the member's own photos. */
  canSave: boolean;
}

/** What a screen holds for the viewer before a picture is opened. */
export const initialConfirmImageProps: ConfirmImageProps = {
  visible: false,
  canSave: false,
  imageSource: '',
};

const StyledGround = styled.View`
  flex: 1;
  background-color: ${theme.colors.black.hex};
`;

const StyledPicture = styled(ZoomableView)`
  flex: 1;
`;

/**
 * Used with pointer events off, so touches go to the zoomable view around it instead of the
 * picture.
 */
const StyledUntouched = styled.View`
  flex: 1;
`;

/**
 * Lies over the top of the picture. Used with box-none, it takes no touches itself, so beside the
 * menu's button they still reach the picture.
 */
const StyledHeader = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
`;

const StyledMenuButtonWrapper = styled.View`
  align-items: flex-end;
  margin: ${20 * unit}px ${4 * unit}px 0 ${10 * unit}px;
`;

/** White marks stand on it, so that they are seen on bright pictures as well. */
const StyledDisc = styled.View`
  background-color: ${theme.colors.darkBlur.hex};
  border-radius: 22px;
`;

/**
 * Placed outside the layout, so the picture keeps the full height behind it.
 */
const StyledCloseButtonWrapper = styled.View`
  position: absolute;
  bottom: ${60 * unit}px;
  align-self: center;
`;

/**
 * The area to press is 44 points square, larger than the icon in it; the disc's radius of 22 is
 * half of that and makes the ground a full circle.
 */
const StyledCloseButton = styled(Pressable)`
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
`;

const StyledButtonImage = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

/** One picture over the whole screen, to look at closely and, where allowed, to keep. */
export function ConfirmImageModal({
  visible,
  imageSource,
  canSave,
  onClose,
}: ConfirmImageProps & { onClose?: () => void }) {
  return (
    <Overlay isVisible={visible} name={t('common.Photo')} onDismiss={onClose}>
      <Viewer imageSource={imageSource} canSave={canSave} onClose={onClose} />
    </Overlay>
  );
}

/**
 * Gets everything but the visible flag, which the overlay deals with.
 */
function Viewer({
  imageSource,
  canSave,
  onClose,
}: Omit<ConfirmImageProps, 'visible'> & { onClose?: () => void }) {
  /** Counts the pictures saved; each has a confirmation of its own. */
  const [saved, setSaved] = useState({ count: 0, isShown: false });

  // Takes down the confirmation of an earlier save first, so that it can't be read as the result
  // of this one. If the new save fails, nothing is shown.
  const save = async () => {
    setSaved(({ count }) => ({ count, isShown: false }));
    // The count is also the toast's key: after a first success under key 1, the next one mounts a
    // new toast under key 2, which fades in from the start. The updater reads the count as it is
    // when the save ends, so two overlapping saves still count as two.
    if (await savePicture(imageSource)) setSaved(({ count }) => ({ count: count + 1, isShown: true }));
  };

  // The header and the close button come after the picture, and so lie over it.
  return (
    <StyledGround>
      <StyledPicture staysZoomed onPulledAway={onClose}>
        {/* A browser would drag the picture out of the window. */}
        <StyledUntouched pointerEvents="none">
          <Image
            source={{ uri: imageSource }}
            resizeMode="contain"
            style={{ width: '100%', height: '100%' }}
          />
        </StyledUntouched>
      </StyledPicture>
      <StyledHeader pointerEvents="box-none">
        {saved.isShown && (
          <CompletionToast key={saved.count} icon={check} message={t('common.Saved')} verticalCentering />
        )}
        {canSave && (
          <StyledMenuButtonWrapper pointerEvents="box-none">
            <StyledDisc>
              <MenuButton
                whiteCircleDesign
                actions={[
                  { name: t('menuList.SaveImage'), onPress: () => void save() },
                  { name: t('menuList.Cancel'), onPress: () => undefined },
                ]}
              />
            </StyledDisc>
          </StyledMenuButtonWrapper>
        )}
      </StyledHeader>
      <StyledCloseButtonWrapper>
        <StyledDisc>
          <StyledCloseButton accessibilityLabel={t('common.Close')} onPress={onClose}>
            <StyledButtonImage source={closeWhite} resizeMode="contain" />
          </StyledCloseButton>
        </StyledDisc>
      </StyledCloseButtonWrapper>
    </StyledGround>
  );
}
