import styled from 'styled-components/native';

import yellowCards from '@assets/icons/yellow_card/userDetail_yellowcard.webp';

import { CardModal } from '@/components/CardModal/CardModal';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { setCheckDontShowAgain } from '@/features/yellowCardPenaltyUserModal/actions';
import { isCheckDontShowAgainSelector } from '@/features/yellowCardPenaltyUserModal/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { TickRow } from './input/TickRow';

const { colors, fontSizes, fontWeights } = theme;

const StyledBody = styled.View`
  align-items: center;
  padding: ${8 * unit}px ${8 * unit}px ${4 * unit}px;
`;
const StyledPicture = styled(Image)`
  width: 100%;
  height: ${40 * unit}px;
`;
const StyledTitle = styled(Text)`
  margin: ${6 * unit}px 0 ${4 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
const StyledMessage = styled(Text)`
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${fontSizes.small.pixels * 1.6}px;
  text-align: center;
`;
const StyledButton = styled(Pressable)`
  align-self: stretch;
  min-height: 44px;
  margin-top: ${8 * unit}px;
  align-items: center;
  justify-content: center;
  border-radius: 22px;
  background-color: ${colors.backgroundGray.hex};
`;
const StyledButtonText = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-weight: ${fontWeights.bold.numerical};
`;

const text = (key: string) => t(`yellowCardsPenaltyUserModal.${key}`);

interface YellowCardPenaltyUserModalProps {
  visible: boolean;
  /** Hears whether the member wants no further warning about this partner. */
  onPressCloseButton: (isCheckDontShowAgain: boolean) => void;
  onPressDetailButton: () => void;
}

/** Warns of a partner whom the service has given a yellow card. */
export function YellowCardPenaltyUserModal({
  visible,
  onPressCloseButton,
  onPressDetailButton,
}: YellowCardPenaltyUserModalProps) {
  const dispatch = useAppDispatch();
  const isTicked = useAppSelector(isCheckDontShowAgainSelector);
  return (
    <CardModal
      isVisible={visible}
      name={text('Title')}
      onPressCloseButton={() => onPressCloseButton(isTicked)}
      testID="PaidMemberPromotionModal"
    >
      <StyledBody>
        <StyledPicture source={yellowCards} resizeMode="contain" />
        <StyledTitle>{text('Title')}</StyledTitle>
        <StyledMessage>{text('Message')}</StyledMessage>
        <StyledButton onPress={onPressDetailButton} testID="DetailButton">
          <StyledButtonText>{text('SeeMore')}</StyledButtonText>
        </StyledButton>
        <TickRow
          text={text('DontShowAgain')}
          isTicked={isTicked}
          onPress={() => dispatch(setCheckDontShowAgain(!isTicked))}
          testID="Checkbox"
        />
      </StyledBody>
    </CardModal>
  );
}
