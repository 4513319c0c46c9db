import { useNavigation } from '@react-navigation/native';
import { Image } from 'react-native';
import styled from 'styled-components/native';

import closeWhite from '@assets/icons/modal/close_white.webp';
import close from '@assets/icons/close_btn.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { withPreventDoubleClickComponent } from '@/components/withPreventDoubleClickComponent';
import { t } from '@/localization/translate';

export interface GoBackCloseButtonProps {
  testID?: string;
  /** Takes the place of the step back. */
  onPress?: () => void;
  /** For dark backgrounds. */
  white?: boolean;
}

export const StyledBackbuttonWrapper = styled(withPreventDoubleClickComponent(Pressable))`
  min-width: 44px;
  min-height: 44px;
  align-items: center;
  justify-content: center;
`;

export function GoBackCloseButton({ testID, onPress, white = false }: GoBackCloseButtonProps) {
  const navigation = useNavigation();
  return (
    <StyledBackbuttonWrapper
      testID={testID}
      accessibilityLabel={t('common.Close')}
      onPress={onPress ?? (() => navigation.goBack())}
    >
      <Image source={white ? closeWhite : close} />
    </StyledBackbuttonWrapper>
  );
}
