import { useEffect } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { flowHeader } from '@/components/GoBackCloseButton/flowHeader';
import { NextButton } from '@/components/NextButton/NextButton';
import { keepDocument, statusRequested, uploadRequested } from '@/features/ageCertification/actions';
import {
  documentSelector,
  requestingSelector,
  statusFailedSelector,
  statusSelector,
} from '@/features/ageCertification/selectors';
import { isWanted } from '@/features/certification/review';
import { KarteView } from '@/features/karte/views';
import { ageCertificationAgePartSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { UnknownReview } from '@/widgets/ReviewedScreen/ReviewedScreen';
import { useSentAlert } from '@/widgets/ReviewedScreen/useSentAlert';

import {
  StyledAdvice,
  StyledButtonPlace,
  StyledEmphasis,
  StyledInputs,
  StyledPhoto,
  StyledScreen,
} from './styles';
import { ConfirmTestId } from './testId';

const text = (name: string) => t(`ageCertification.${name}`);

/** The member looks at the photo of their document once more, and sends it. */
export function AgeCertificationConfirm() {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const status = useAppSelector(statusSelector);
  const hasFailed = useAppSelector(statusFailedSelector);
  const isSending = useAppSelector(requestingSelector);
  const photo = useAppSelector(documentSelector);
  const tellSent = useSentAlert('ageCertification.updateDocumentAlert');

  useKarteTracking(KarteView.ageCertificationIncomplete);
  useEffect(() => {
    dispatch(statusRequested());
    return () => void dispatch(keepDocument());
  }, [dispatch]);
  if (!photo) return null;

  const send = () => dispatch(uploadRequested(photo.imageSource, photo.imageType, tellSent));

  return (
    <StyledScreen testID={ConfirmTestId.Wrapper}>
      <ScrollView>
        <StyledPhoto
          source={{ uri: photo.imageSource }}
          accessibilityLabel={t('common.Photo')}
          resizeMode="contain"
          style={{ height: height / 2 }}
        />
        <FullWidthImage source={ageCertificationAgePartSource} />
        <StyledInputs>
          <StyledAdvice>
            {text('Photo2TitleDescription1')}
            <StyledEmphasis>{text('Photo2TitleDescription2')}</StyledEmphasis>
            {text('Photo2TitleDescription3')}
          </StyledAdvice>
          <StyledButtonPlace>
            {isWanted(status) && <NextButton onPress={send}>{text('ConfirmSubmitButtonTitle')}</NextButton>}
            {status === null && (
              <UnknownReview hasFailed={hasFailed} onRetry={() => dispatch(statusRequested())} />
            )}
          </StyledButtonPlace>
        </StyledInputs>
      </ScrollView>
      <DarkIndicator loading={isSending} />
    </StyledScreen>
  );
}

export const AgeCertificationConfirmOptions = flowHeader(
  'ageCertification.navigationHeaderTitle.AgeCertificationConfirm',
);
