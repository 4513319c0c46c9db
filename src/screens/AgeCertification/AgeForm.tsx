import dayjs from 'dayjs';
import { useState } from 'react';

import arrow from '@assets/backgrounds/age_certification/arrow_bottom.webp';
import calendar from '@assets/backgrounds/age_certification/birthday_icon.webp';
import privacyMark from '@assets/backgrounds/age_certification/privacy_mark.webp';

import { balanced } from '@/components/balanced';
import { BirthdayPicker } from '@/components/BirthdayPicker/BirthdayPicker';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { IdentityVerificationCameraModal } from '@/components/IdentityVerificationCameraModal/IdentityVerificationCameraModal';
import { NextButton } from '@/components/NextButton/NextButton';
import { keepDocument } from '@/features/ageCertification/actions';
import { updateRequestingSelector } from '@/features/ageCertification/selectors';
import { updateBirthday } from '@/features/editProfile/actions';
import { myProfileSelector } from '@/features/editProfile/selectors';
import { ageCertificationAgeTopSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SavedToast } from '@/widgets/SavedToast/SavedToast';

import { askToChangeBirthday } from './askToChangeBirthday';
import { ImageTypeList } from './documents';
import {
  StyledAge,
  StyledAgeLabel,
  StyledAgeRow,
  StyledBirthday,
  StyledBirthdayIcon,
  StyledBirthdayRow,
  StyledCaption,
  StyledInputs,
  StyledPrivacyCaption,
  StyledPrivacyMark,
  StyledScreen,
  StyledScroller,
} from './styles';
import { TestId } from './testId';

const text = (name: string) => t(`ageCertification.${name}`);

/** Explains the check, and leads from the kind of document to its photo. */
export function AgeForm() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(myProfileSelector);
  const isUpdating = useAppSelector(updateRequestingSelector);
  const [isPickerVisible, setPickerVisible] = useState(false);
  /** The document that is being photographed, by its place in the list. */
  const [photographed, photograph] = useState<number>();

  const chooseDocument = () =>
    showActionSheet(
      {
        title: text('ImageTypeTitle'),
        options: [...ImageTypeList.map((name) => text(`imageType.${name}`)), t('common.Close')],
        cancelButtonIndex: ImageTypeList.length,
      },
      (index) => index < ImageTypeList.length && photograph(index),
    );

  return (
    <StyledScreen testID={TestId.Wrapper}>
      <SavedToast />
      <StyledScroller>
        <FullWidthImage source={ageCertificationAgeTopSource} />
        <StyledInputs>
          <StyledAgeRow accessible>
            <StyledAgeLabel>{text('UserCurrentAgeLabel')}</StyledAgeLabel>
            <StyledAge>{profile ? t('common.Age', { age: profile.age }) : ''}</StyledAge>
          </StyledAgeRow>
          <StyledCaption {...balanced}>{text('UpdateBirthdayCaption')}</StyledCaption>
          <StyledBirthdayRow
            accessibilityLabel={[text('UpdateBirthday'), profile?.birthday].filter(Boolean).join(', ')}
            onPress={() => setPickerVisible(true)}
          >
            <StyledBirthdayIcon source={calendar} />
            <StyledBirthday>{profile?.birthday}</StyledBirthday>
            <StyledBirthdayIcon source={arrow} />
          </StyledBirthdayRow>
          <NextButton onPress={chooseDocument}>{text('SubmitButtonTitle')}</NextButton>
          <StyledPrivacyMark source={privacyMark} resizeMode="contain" />
          <StyledPrivacyCaption {...balanced}>{text('JaphicCaption')}</StyledPrivacyCaption>
        </StyledInputs>
      </StyledScroller>
      <BirthdayPicker
        isVisible={isPickerVisible}
        birthday={profile?.birthday}
        onConfirm={(birthday) => {
          setPickerVisible(false);
          askToChangeBirthday(birthday, profile, () => dispatch(updateBirthday(dayjs(birthday).toDate())));
        }}
        onCancel={() => setPickerVisible(false)}
      />
      <DarkIndicator loading={isUpdating} />
      <IdentityVerificationCameraModal
        isVisible={photographed !== undefined}
        onComplete={({ mime, data }) => {
          const imageSource = `data:${mime};base64,${data}`;
          photograph(undefined);
          dispatch(keepDocument({ imageSource, imageType: photographed ?? 0 }));
          navigateTo(RouteName.AgeCertificationConfirm);
        }}
        onClose={() => photograph(undefined)}
      />
    </StyledScreen>
  );
}
