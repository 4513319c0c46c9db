import { useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';

import { Gender } from '@/api/gender';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { goToNextStep } from '@/features/profileRegistration/actions';
import { pendingStepSelector, requestingSelector } from '@/features/profileRegistration/selectors';
import { Step } from '@/features/profileRegistration/steps';
import { pointPresent10ptSource, pointPresent50ptSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

/** Width to height of the pictures. */
const shape = 56 / 99;

const StyledPicture = styled(Image)`
  width: 100%;
  height: 100%;
  resize-mode: contain;
`;

const StyledButton = styled(RoundButton)`
  position: absolute;
  align-self: center;
  width: 85%;
  min-height: 50px;
  background-color: ${theme.colors.white.hex};
`;

const StyledButtonText = styled(Text)`
  color: ${theme.colors.quorelPurple.hex};
  font-size: ${theme.fontSizes.medium.pixels}px;
  font-weight: ${theme.fontWeights.bold.numerical};
`;

interface PointPresentProps {
  isVisible: boolean;
  onHidden: () => void;
}

/** Welcomes a new member with points, and leads on to their profile: there is no other way out. */
export function PointPresent({ isVisible, onHidden }: PointPresentProps) {
  const dispatch = useAppDispatch();
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const isGoingOn = useAppSelector(
    (state) => requestingSelector(state) && pendingStepSelector(state) === Step.ProfilePictureRegistration,
  );
  const { width, height } = useWindowDimensions();
  const pictureWidth = Math.min(width * 0.8, height * 0.8 * shape);
  return (
    <FadeModal
      name={t('startUpModal.Present')}
      isVisible={isVisible}
      onHidden={onHidden}
      testID="PointPresent"
    >
      <View style={{ width: pictureWidth, height: pictureWidth / shape }}>
        <StyledPicture source={isMan ? pointPresent10ptSource : pointPresent50ptSource} />
        <StyledButton
          style={{ bottom: width * 0.07 }}
          accessibilityLabel={t('profileRegistration.pointPresent.RegisterYourProfile')}
          onPress={() => dispatch(goToNextStep(Step.ProfilePictureRegistration))}
        >
          {isGoingOn ? (
            <Spinner />
          ) : (
            <StyledButtonText>{t('profileRegistration.pointPresent.RegisterYourProfile')}</StyledButtonText>
          )}
        </StyledButton>
      </View>
    </FadeModal>
  );
}
