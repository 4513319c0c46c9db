import type { ImageSourcePropType } from 'react-native';

import warning from '@assets/icons/profile-detail/warning.webp';

import { ReviewStatus } from '@/api/reviewStatus';
import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { NextButton } from '@/components/NextButton/NextButton';
import { editProfileUploadingTextSelector } from '@/features/editProfile/selectors';
import { selfCertStatusRequested } from '@/features/selfCertification/actions';
import { statusFailedSelector, updateRequestingSelector } from '@/features/selfCertification/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ReviewedScreen } from '@/widgets/ReviewedScreen/ReviewedScreen';

import { StyledFoot, StyledScreen, StyledScroller } from './styles';

const text = (name: string) => t(`selfCertification.${name}`);
const notice = (name: string) => ({
  title: text(`notification.${name}.Title`),
  body: text(`notification.${name}.Body`),
});

interface IntroProps {
  status: string | null;
  /** Where it isn't the documents' status: whether it couldn't be had, and how to ask again. */
  hasFailed?: boolean;
  onRetry?: () => void;
  /** What explains the certification. */
  picture: ImageSourcePropType;
  onSubmit: () => void;
}

/** Where every way to prove an identity begins, and where its outcome is told. */
export function Intro({ status, picture, onSubmit, ...retry }: IntroProps) {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(statusFailedSelector);
  const isUpdating = useAppSelector(updateRequestingSelector);
  const uploadingText = useAppSelector(editProfileUploadingTextSelector);
  return (
    <ReviewedScreen
      status={status}
      hasFailed={hasFailed}
      onRetry={() => dispatch(selfCertStatusRequested())}
      accepted={notice('accepted')}
      waiting={notice('pending')}
      {...retry}
    >
      <StyledScreen>
        {status === ReviewStatus.Rejected && (
          <CompletionToast icon={warning} message={notice('rejected').title} duration={1600} />
        )}
        <StyledScroller>
          <FullWidthImage source={picture} />
          <StyledFoot>
            <NextButton onPress={onSubmit}>{text('SubmitButtonTitle')}</NextButton>
          </StyledFoot>
        </StyledScroller>
        <DarkIndicator loading={isUpdating} text={uploadingText} />
      </StyledScreen>
    </ReviewedScreen>
  );
}
