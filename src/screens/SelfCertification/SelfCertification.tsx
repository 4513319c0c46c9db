import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { flowHeader } from '@/components/GoBackCloseButton/flowHeader';
import { openCamera } from '@/components/imagePicker/imagePicker';
import { isWanted } from '@/features/certification/review';
import { fetchMyProfileRequested, uploadProfileImage } from '@/features/editProfile/actions';
import { areMediaStaleSelector, editProfileFetchRequestingSelector } from '@/features/editProfile/selectors';
import { mainImageStatusSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import { selfCertStatusRequested } from '@/features/selfCertification/actions';
import { statusSelector, updateRequestingSelector } from '@/features/selfCertification/selectors';
import { selfCertificationTopSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { Intro } from './Intro';

const text = (name: string) => t(`selfCertification.${name}`);

/** Men prove who they are by a document, women by a photo that the phone's camera takes at that moment. */
export function SelfCertification() {
  const dispatch = useAppDispatch();
  const flow = useNavigation().getParent();
  const status = useAppSelector(statusSelector);
  const profile = useAppSelector(myProfileSelector);
  const hasMainPhoto = useAppSelector(mainImageStatusSelector) === ReviewStatus.Accepted;
  const isMan = profile?.gender === Gender.Man;
  const [photo] = profile?.rawImages ?? [];
  const photoStatus = photo?.imageUrl.status ?? ReviewStatus.Blanked;
  const isSending = useAppSelector(updateRequestingSelector);
  const isFetching = useAppSelector(editProfileFetchRequestingSelector);
  // One may have arrived unseen, and would get a second one beside it.
  const isUnsure = useAppSelector(areMediaStaleSelector) && !isSending && isWanted(photoStatus);
  // The screen itself tells of trouble.
  const look = () => void dispatch(fetchMyProfileRequested('failure'));

  useEffect(() => void dispatch(selfCertStatusRequested()), [dispatch]);
  const arrive = useEffectEvent(() => isUnsure && !isFetching && look());
  useEffect(() => void arrive(), []);

  const tellSent = () =>
    showAlert(text('updateDocumentAlert.Title'), text('updateDocumentAlert.Body'), [
      { text: text('updateDocumentAlert.Confirm') },
    ]);
  const takePhoto = () =>
    openCamera(
      ({ mime, data }) =>
        dispatch(
          uploadProfileImage(
            `data:${mime};base64,${data}`,
            // In the place of the last one.
            photo && 0,
            t('editUserProfile.darkIndicatorText.Update'),
            true,
            tellSent,
          ),
        ),
      true,
      { facing: 'front' },
    );
  const editProfile = () => {
    if (flow?.isFocused()) flow.goBack();
    navigateTo(RouteName.EditUserProfileNavigator);
  };

  const submit = () => {
    if (isMan) return navigateTo(RouteName.SelfCertificationSelect);
    const alert = hasMainPhoto ? 'normalCameraAlert' : 'noMainImageAlert';
    showAlert(text(`${alert}.Title`), text(`${alert}.Caption`), [
      { text: text(`${alert}.Cancel`), style: 'cancel' },
      { text: text(`${alert}.Submit`), onPress: hasMainPhoto ? () => void takePhoto() : editProfile },
    ]);
  };

  if (isMan) return <Intro status={status} picture={selfCertificationTopSource} onSubmit={submit} />;
  return (
    <Intro
      status={isUnsure ? null : photoStatus}
      hasFailed={!isFetching}
      onRetry={look}
      picture={selfCertificationTopSource}
      onSubmit={submit}
    />
  );
}

export const SelfCertificationOptions = flowHeader('selfCertification.selfCertification', 'SelfCertClose');
