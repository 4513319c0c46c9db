import { type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { balanced } from '@/components/balanced';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { fittedWordSize } from '@/components/fittedFontSize';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import {
  sideRoom,
  StyledChildren,
  StyledEnd,
  StyledMenuTitle,
  StyledModalContent,
  StyledStart,
  StyledSubmitButtonWrapper,
} from './styles';

export const TestId = {
  StyledModalWrapper: 'StyledModalWrapper',
  CancelButton: 'CancelButton',
  DoneButton: 'DoneButton',
  ResetButton: 'ResetButton',
} as const;

export interface BottomPopUpModuleProps {
  isModalVisible: boolean;
  menuTitle?: string;
  /** What a reading voice calls it, where it has no title. */
  name?: string;
  /** Where the sheet begins, in percent of the window's width. */
  marginTopPercentage?: number;
  isCancelButtonVisible?: boolean;
  isDoneButtonVisible?: boolean;
  isDoneButtonEnabled?: boolean;
  /** Also called for a tap beside the sheet and by the system's back key. */
  onCancelModalHandler?: () => void;
  onDoneModalHandler?: () => void;
  /** Offered in place of Cancel. */
  isResetButtonVisible?: boolean;
  onResetModalHandler?: () => void;
  /** Built afresh each time the sheet opens. */
  children?: ReactNode;
}

const { colors, fontSizes } = theme;

/** However wide the window, this much of it stays for the sheet. */
const leastShare = 0.4;

/** The sheet in which a member chooses, with its title and buttons. The screen decides whether it is shown. */
export function BottomPopUpModule({
  isModalVisible,
  menuTitle = '',
  name = menuTitle,
  marginTopPercentage = 100,
  isCancelButtonVisible = false,
  isDoneButtonVisible = false,
  isDoneButtonEnabled = true,
  onCancelModalHandler,
  onDoneModalHandler,
  isResetButtonVisible = false,
  onResetModalHandler,
  children,
}: BottomPopUpModuleProps) {
  const { width, height } = useWindowDimensions();
  const top = Math.min((width * marginTopPercentage) / 100, height * (1 - leastShare));
  const sizeOf = (words: string) => fittedWordSize(words, sideRoom(width), fontSizes.small.pixels);
  return (
    <BottomSheet
      isVisible={isModalVisible}
      name={name}
      height={height - top}
      onDismiss={() => onCancelModalHandler?.()}
    >
      <StyledModalContent testID={TestId.StyledModalWrapper}>
        <StyledSubmitButtonWrapper>
          <StyledStart>
            {isCancelButtonVisible ? (
              <TextButton
                size={sizeOf(t('modalPopUp.Cancel'))}
                testID={TestId.CancelButton}
                text={t('modalPopUp.Cancel')}
                textColor={colors.greyText.hex}
                onPress={onCancelModalHandler}
              />
            ) : isResetButtonVisible ? (
              <TextButton
                size={sizeOf(t('modalPopUp.Reset'))}
                testID={TestId.ResetButton}
                text={t('modalPopUp.Reset')}
                textColor={colors.greyText.hex}
                onPress={onResetModalHandler}
              />
            ) : null}
          </StyledStart>
          <StyledMenuTitle {...balanced} accessibilityRole="header" numberOfLines={2}>
            {menuTitle}
          </StyledMenuTitle>
          <StyledEnd>
            {isDoneButtonVisible && (
              <TextButton
                size={sizeOf(t('modalPopUp.Done'))}
                testID={TestId.DoneButton}
                text={t('modalPopUp.Done')}
                textColor={(isDoneButtonEnabled ? colors.quorelPurple : colors.greyText).hex}
                disabled={!isDoneButtonEnabled}
                onPress={onDoneModalHandler}
              />
            )}
          </StyledEnd>
        </StyledSubmitButtonWrapper>
        <StyledChildren>{children}</StyledChildren>
      </StyledModalContent>
    </BottomSheet>
  );
}
