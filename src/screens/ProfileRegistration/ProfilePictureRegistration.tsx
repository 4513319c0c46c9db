import { useEffect, useRef, useState } from 'react';

import arrowRight from '@assets/icons/arrow-right.webp';
import goodLeftMan from '@assets/icons/profile-registration/good-picture-left-man.webp';
import goodLeftWoman from '@assets/icons/profile-registration/good-picture-left-woman.webp';
import goodRightMan from '@assets/icons/profile-registration/good-picture-right-man.webp';
import goodRightWoman from '@assets/icons/profile-registration/good-picture-right-woman.webp';
import plus from '@assets/icons/profile-registration/plus.webp';
import exampleWoman from '@assets/images/woman/main4471.webp';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { openImagePickerActionSheet } from '@/components/imagePicker/imagePicker';
import { LinkText } from '@/components/LinkText/LinkText';
import { NextButton } from '@/components/NextButton/NextButton';
import { KarteView } from '@/features/karte/views';
import { goToNextStep, uploadProfilePictureRequested } from '@/features/profileRegistration/actions';
import {
  requestingSelector,
  stepSelector,
  uploadProgressSelector,
} from '@/features/profileRegistration/selectors';
import { t } from '@/localization/translate';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { PictureExampleFemaleModal, PictureExampleMaleModal } from './PictureExampleModal';
import {
  StyledArrow,
  StyledBalloon,
  StyledBalloonMagnified,
  StyledBalloonSubText,
  StyledBalloonText,
  StyledBalloonTip,
  StyledExample,
  StyledExampleCaption,
  StyledExamplePicture,
  StyledExamples,
  StyledHowTo,
  StyledHowToRow,
  StyledHowToText,
  StyledHighlight,
  StyledPictureScroller,
  StyledPlus,
  StyledSkip,
  StyledTile,
  StyledTileBar,
  StyledTileBarText,
  StyledTilePicture,
  StyledTileText,
  StyledUploadProgress,
} from './pictureStyles';
import { StepTitle } from './StepTitle';
import { StyledFooter, StyledStep } from './styles';
import { useIsMan } from './useIsMan';

/** The examples are gone by then: phones show one modal at a time. */
const pickerDelayMs = 500;

const text = (key: string) => t(`profileRegistration.pictureRegistration.${key}`);

const addressOf = ({ mime, data }: PickedImage) => `data:${mime};base64,${data}`;

/** Waits before it opens the sheet, unless the step is left meanwhile. */
function useImagePicker(onPicked: (image: PickedImage) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => openImagePickerActionSheet(onPicked, onPicked, true), pickerDelayMs);
  };
}

function UploadProgress() {
  const progress = useAppSelector(uploadProgressSelector);
  if (progress === undefined) return null;
  const { white } = theme.colors;
  return <StyledUploadProgress progress={progress} color={white.hex} unfilledColor={white.rgba(0.35)} />;
}

/** The member's first and main picture. */
export function ProfilePictureRegistration() {
  const dispatch = useAppDispatch();
  const isMan = useIsMan();
  const isRequesting = useAppSelector(requestingSelector);
  const step = useAppSelector(stepSelector) ?? 0;
  const [areExamplesVisible, setExamplesVisible] = useState(false);
  const [picture, setPicture] = useState<string>();
  useKarteTracking(KarteView.registerationProfPhoto);

  const openSheet = useImagePicker((image) => setPicture(addressOf(image)));
  const showExamples = () => setExamplesVisible(true);
  const hideExamples = () => setExamplesVisible(false);
  const openPicker = () => {
    hideExamples();
    openSheet();
  };
  // Women see first which pictures work.
  const begin = isMan ? openPicker : showExamples;

  return (
    <StyledStep>
      <StepTitle>{text('Title')}</StepTitle>
      <StyledPictureScroller>
        <StyledBalloon>
          <StyledBalloonText>
            {text('SpeechBalloonMainTextPrefix')}
            <StyledBalloonMagnified>{text('SpeechBalloonMainTextMag')}</StyledBalloonMagnified>
            {text('SpeechBalloonMainTextSuffix')}
          </StyledBalloonText>
          <StyledBalloonSubText>{text('SpeechBalloonSubText')}</StyledBalloonSubText>
          <StyledBalloonTip />
        </StyledBalloon>
        <StyledTile
          testID="UploadTile"
          accessibilityRole="button"
          accessibilityLabel={text(isMan ? 'UploadYourPictureMale' : 'UploadYourPicture')}
          onPress={picture ? openPicker : begin}
        >
          {picture ? (
            <StyledTilePicture testID="PicturePreview" source={{ uri: picture }} />
          ) : isMan ? (
            <>
              <StyledPlus source={plus} />
              <StyledTileText>{text('UploadYourPictureMale')}</StyledTileText>
            </>
          ) : (
            <>
              <StyledTilePicture source={exampleWoman} />
              <StyledTileBar>
                <StyledTileBarText>{text('UploadYourPicture')}</StyledTileBarText>
              </StyledTileBar>
            </>
          )}
        </StyledTile>
        {isMan ? (
          <StyledHowToRow accessibilityRole="button" onPress={showExamples}>
            <StyledHowToText>{text('HowToChoose')}</StyledHowToText>
            <StyledArrow source={arrowRight} />
          </StyledHowToRow>
        ) : (
          <StyledHowTo>
            <StyledHowToText>{text('HowTo')}</StyledHowToText>
            <StyledHighlight>{text('ExampleHowToChooseSharply')}</StyledHighlight>
          </StyledHowTo>
        )}
        <StyledExamples>
          <StyledExample>
            <StyledExamplePicture source={isMan ? goodLeftMan : goodLeftWoman} />
            <StyledExampleCaption>{text('ThePhotoTaken')}</StyledExampleCaption>
          </StyledExample>
          <StyledExample>
            <StyledExamplePicture source={isMan ? goodRightMan : goodRightWoman} />
            <StyledExampleCaption>{text('ASelfieTakenWithAPull')}</StyledExampleCaption>
          </StyledExample>
        </StyledExamples>
      </StyledPictureScroller>
      <StyledFooter>
        <NextButton
          title="next"
          onPress={picture ? () => dispatch(uploadProfilePictureRequested(picture)) : begin}
        >
          {picture ? t('profileRegistration.SaveAndNext') : text('ButtonText')}
        </NextButton>
        {isMan && (
          <StyledSkip>
            <LinkText
              showUnderline={false}
              style={{ color: theme.colors.quorelPurple.hex }}
              onPress={() => dispatch(goToNextStep(step + 1))}
            >
              {t('profileRegistration.Skip')}
            </LinkText>
          </StyledSkip>
        )}
      </StyledFooter>
      {isMan ? (
        <PictureExampleMaleModal
          visible={areExamplesVisible}
          onBackdropPress={hideExamples}
          onCloseButtonPress={hideExamples}
        />
      ) : (
        <PictureExampleFemaleModal
          visible={areExamplesVisible}
          onBackdropPress={hideExamples}
          onUploadButtonPress={openPicker}
        />
      )}
      <DarkIndicator loading={isRequesting} text={picture && text('UploadingPhotos')}>
        <UploadProgress />
      </DarkIndicator>
    </StyledStep>
  );
}
