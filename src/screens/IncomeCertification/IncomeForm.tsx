/*
 * Explains why and how to certify an income, then collects a picture of the document. The submit
 * button opens an action sheet, which leads to the album or to the camera modal. Both hand their
 * picture to `use`, which stores it and moves on to the confirmation screen; nothing is uploaded
 * from here. The store also tells whether an earlier document was rejected, which brings up a
 * warning, and whether an update is running, which shows the indicator.
 */
import { useState } from 'react';

import privacyMark from '@assets/backgrounds/age_certification/privacy_mark.webp';
import button from '@assets/backgrounds/income_certification/btn.webp';
import documentTitle from '@assets/backgrounds/income_certification/document_title.webp';
import guideTitle from '@assets/backgrounds/income_certification/guide_title.webp';
import importantPointTitle from '@assets/backgrounds/income_certification/important_point_title.webp';
import mainImage from '@assets/backgrounds/income_certification/main_img.webp';
import meritTitle from '@assets/backgrounds/income_certification/merit_title.webp';
import warning from '@assets/icons/profile-detail/warning.webp';

import { ReviewStatus } from '@/api/reviewStatus';
import { balanced } from '@/components/balanced';
import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { IdentityVerificationCameraModal } from '@/components/IdentityVerificationCameraModal/IdentityVerificationCameraModal';
import { openImagePicker } from '@/components/imagePicker/imagePicker';
import { keepDocument } from '@/features/incomeCertification/actions';
import { statusSelector, updateRequestingSelector } from '@/features/incomeCertification/selectors';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  StyledBox,
  StyledBoxText,
  StyledBoxTitle,
  StyledButton,
  StyledButtonImage,
  StyledButtonText,
  StyledContent,
  StyledHalfBox,
  StyledMainImage,
  StyledMerit,
  StyledMeritTitle,
  StyledNote,
  StyledPrivacyMark,
  StyledRow,
  StyledScreen,
  StyledScroller,
  StyledSectionImage,
  StyledSectionTitle,
  StyledSmallText,
  StyledText,
  StyledTreatment,
} from './styles';

/**
 * Prefixes the key, so `text('Document1')` looks up "incomeCertification.Document1". Keys are put
 * together at run time here and in `Section`, so a search for the full key won't find its use.
 */
const text = (name: string) => t(`incomeCertification.${name}`);
const sheetText = (name: string) => t(`imagePickerActionSheet.${name}`);

/**
 * The title is the last part of a key: "Merit" becomes "incomeCertification.section.Merit".
 */
const Section = ({ picture, title }: { picture: number; title: string }) => (
  <>
    <StyledSectionImage source={picture} />
    <StyledSectionTitle {...balanced}>{text(`section.${title}`)}</StyledSectionTitle>
  </>
);

/** Explains the certification, and takes the document from the album or the camera. */
export function IncomeForm() {
  const dispatch = useAppDispatch();
  // A status that is not known yet doesn't equal `Rejected`, so no warning appears before the
  // answer is in.
  const isRejected = useAppSelector(statusSelector) === ReviewStatus.Rejected;
  const isUpdating = useAppSelector(updateRequestingSelector);
  const [isCameraVisible, setCameraVisible] = useState(false);

  // The common end of both sources. For an album picture the camera is closed already, and closing
  // it again changes nothing.
  const use = ({ mime, data }: PickedImage) => {
    setCameraVisible(false);
    // Mime type and base64 data become one data URI: "image/png" and "AAAA" give
    // "data:image/png;base64,AAAA". An image can show that directly as its source, and the upload
    // takes the same string. This has to precede the navigation, as the confirmation screen
    // renders nothing without a document.
    dispatch(keepDocument(`data:${mime};base64,${data}`));
    navigateTo(RouteName.IncomeCertificationConfirm);
  };
  // The order of the options carries meaning: the callback gets a position, 0 for the album, 1 for
  // the camera and 2 for cancelling. Whoever reorders them must adapt `cancelButtonIndex` and both
  // comparisons too. Cancelling matches neither comparison, so the form stays as it is.
  const chooseSource = () =>
    showActionSheet(
      {
        title: sheetText('SelectAnUploadMethod'),
        options: ['SelectFromThePhotoAlbum', 'TakeAPicture', 'Cancel'].map(sheetText),
        cancelButtonIndex: 2,
      },
      (index) => {
        // As a whole: a square would cut a page's edges off.
        if (index === 0) void openImagePicker(use);
        // Just makes the modal visible; the picture arrives later through its `onComplete`.
        // Closing the modal without one hides it and leaves the stored document alone.
        if (index === 1) setCameraVisible(true);
      },
    );

  // The repeated parts are built from lists of key names, which double as React keys and so must
  // stay unique within their list. The cautions are grouped in pairs, two half-width boxes to a
  // row, and each row takes its first name as key. The indicator and the camera modal stand
  // outside the scroller, so they don't move with its content.
  return (
    <StyledScreen>
      {isRejected && <CompletionToast icon={warning} message={text('RejectedPopUp')} />}
      <StyledScroller>
        <StyledMainImage source={mainImage} />
        <StyledContent>
          <Section picture={guideTitle} title="Guide" />
          <StyledText>{text('Introduction')}</StyledText>
          <Section picture={meritTitle} title="Merit" />
          {['1', '2'].map((number) => (
            <StyledMerit key={number}>
              <StyledMeritTitle>{text(`MeritTitle${number}`)}</StyledMeritTitle>
              <StyledSmallText>{text(`MeritBody${number}`)}</StyledSmallText>
            </StyledMerit>
          ))}
          <Section picture={documentTitle} title="Documents" />
          <StyledText>{text('DocumentExplainHeader')}</StyledText>
          {['Document1', 'Document2', 'Document3'].map((name) => (
            <StyledBox key={name}>
              <StyledBoxText>{text(name)}</StyledBoxText>
            </StyledBox>
          ))}
          <Section picture={importantPointTitle} title="Important" />
          <StyledText>{text('CoutionHeader')}</StyledText>
          {[
            ['Coution1', 'Coution2'],
            ['Coution3', 'Coution4'],
          ].map((row) => (
            <StyledRow key={row[0]}>
              {row.map((name) => (
                <StyledHalfBox key={name}>
                  <StyledBoxText>{text(name)}</StyledBoxText>
                </StyledHalfBox>
              ))}
            </StyledRow>
          ))}
          <StyledTreatment>
            <StyledBoxTitle>{text('HowToTreatTitle')}</StyledBoxTitle>
            <StyledText {...balanced}>{text('HowToTreatBody')}</StyledText>
          </StyledTreatment>
          <StyledButton accessibilityLabel={text('SubmitDocument')} onPress={chooseSource}>
            <StyledButtonImage source={button} resizeMode="contain" />
            <StyledButtonText numberOfLines={1} adjustsFontSizeToFit>
              {text('SubmitDocument')}
            </StyledButtonText>
          </StyledButton>
          <StyledNote {...balanced}>{text('Notification')}</StyledNote>
          <StyledPrivacyMark source={privacyMark} resizeMode="contain" />
          <StyledNote {...balanced}>{text('JaphicCaption')}</StyledNote>
        </StyledContent>
      </StyledScroller>
      <DarkIndicator loading={isUpdating} />
      <IdentityVerificationCameraModal
        isVisible={isCameraVisible}
        onComplete={use}
        onClose={() => setCameraVisible(false)}
      />
    </StyledScreen>
  );
}
