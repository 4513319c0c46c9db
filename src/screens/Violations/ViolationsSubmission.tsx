import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { z } from 'zod';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { openImagePicker } from '@/components/imagePicker/imagePicker';
import { Input } from '@/components/Input/Input';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { NextButton } from '@/components/NextButton/NextButton';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { submitViolation } from '@/features/violationSubmission/actions';
import { isBeingReportedSelector, requestingSelector } from '@/features/violationSubmission/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { preload } from '@/routes/knownRoutes';
import type { ScreenProps } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';

import { CloseReport, Rules } from './parts';
import { isSamePhoto, mostPhotos } from './photos';
import { ReportPhoto } from './ReportPhoto';
import { content, StyledPhotos, StyledScene, StyledSubtitle, StyledText, StyledWarning } from './styles';

const fewestLetters = 10;
const schema = z.object({ reasons: z.string().trim().min(fewestLetters) });

const accessoryId = 'inputAccessoryView';
const styles = StyleSheet.create({
  input: { minHeight: 70 * unit, textAlignVertical: 'top' },
});

/** What happened, in the member's own words, with photos where they can prove it. */
export function ViolationsSubmission({ route: { params } }: ScreenProps<'ViolationsSubmission'>) {
  const { userId, violationId, name, profileImageUrl, isDeletedUser, optionalImageAttachment } = params;
  const dispatch = useAppDispatch();
  const isRequesting = useAppSelector(requestingSelector);
  const isBeingReported = useAppSelector(isBeingReportedSelector(userId));
  const [images, setImages] = useState<readonly PickedImage[]>([]);
  const [draft = ''] = useState(() => draftOf<string>(`report/${userId}`));
  const { control, getValues, handleSubmit, formState } = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { reasons: draft },
  });
  useKeepDraft(`report/${userId}`, () => getValues('reasons'), isBeingReportedSelector(userId));
  const reasons = useWatch({ control, name: 'reasons' });
  const isTooShort = !formState.isValid && reasons.trim() !== '';

  useEffect(() => preload([RouteName.ViolationsSubmissionSuccess]), []);

  const addImageToList = (image: PickedImage) => {
    if (images.some((other) => isSamePhoto(other, image))) {
      showAlert(t('violations.SameImageExistsAlert'));
      return;
    }
    setImages((now) => (now.length < mostPhotos ? [...now, image] : now));
  };
  const submit = handleSubmit((form) =>
    dispatch(
      submitViolation(userId, violationId, form.reasons, images, name, profileImageUrl, isDeletedUser),
    ),
  );
  return (
    <>
      <StyledScene
        testID="ViolationsSubmissionWrapper"
        contentContainerStyle={content}
        keyboardShouldPersistTaps="handled"
      >
        <StyledSubtitle accessibilityRole="header">{t('violations.ProvideReasonsTitle')}</StyledSubtitle>
        <Input
          control={control}
          name="reasons"
          testID="ReasonInput"
          multiline
          placeholder={t('violations.ProvideReasonsPlaceholder')}
          inputAccessoryViewID={accessoryId}
          style={styles.input}
        />
        <StyledWarning accessibilityLiveRegion="polite" style={{ opacity: isTooShort ? 1 : 0 }}>
          {t('violations.ProvideReasonsError')}
        </StyledWarning>
        {optionalImageAttachment !== false && (
          <>
            <StyledSubtitle accessibilityRole="header">{t('violations.ImagePickerTitle')}</StyledSubtitle>
            <StyledText>{t('violations.ImagePickerDescription')}</StyledText>
            <StyledPhotos>
              {images.map((image, place) => (
                <ReportPhoto
                  key={image.path}
                  uri={image.path}
                  number={place + 1}
                  onRemoved={() => setImages((now) => now.filter((other) => other !== image))}
                />
              ))}
            </StyledPhotos>
            <NextButton
              outlined
              testID="ImageButton"
              disabled={images.length >= mostPhotos}
              onPress={() => void openImagePicker(addImageToList)}
            >
              {t('violations.ImagePickerButton')}
            </NextButton>
          </>
        )}
        <StyledWarning>{t('violations.CautionTitle')}</StyledWarning>
        <StyledText>{t('violations.CautionDescription')}</StyledText>
        <Rules />
        <NextButton
          testID="SubmitButton"
          disabled={!formState.isValid}
          loading={isRequesting}
          onPress={() => void submit()}
        >
          {t('violations.ReportViolatorsButtonLabel')}
        </NextButton>
      </StyledScene>
      <KeyboardDoneBar nativeID={accessoryId} />
      {/* What would be added now is gone when the report has arrived. */}
      <DarkIndicator loading={isBeingReported} />
    </>
  );
}

export const ViolationsSubmissionOptions = () => ({
  ...settingsFormOptions('violations.ReportTitle')(),
  headerRight: () => <CloseReport />,
});
