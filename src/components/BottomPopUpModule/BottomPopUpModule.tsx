import { memo, use, useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Modal, Platform, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import {
  StyledCancelButtonWrapper,
  StyledChildren,
  StyledMenuItemWrapper,
  StyledMenuTitle,
  StyledModalContent,
  StyledResetButtonWrapper,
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

const { colors } = theme;

/** However wide the window, this much of it stays for the sheet. */
const leastShare = 0.4;

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black.hex },
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});

function Sheet({
  menuTitle,
  isCancelButtonVisible = false,
  isDoneButtonVisible = false,
  isDoneButtonEnabled = true,
  onCancelModalHandler,
  onDoneModalHandler,
  isResetButtonVisible = false,
  onResetModalHandler,
  children,
}: BottomPopUpModuleProps) {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <StyledModalContent testID={TestId.StyledModalWrapper} $bottom={bottom}>
      <StyledSubmitButtonWrapper>
        {isCancelButtonVisible && (
          <StyledCancelButtonWrapper>
            <TextButton
              testID={TestId.CancelButton}
              text={t('modalPopUp.Cancel')}
              textColor={colors.greyText.hex}
              onPress={onCancelModalHandler}
            />
          </StyledCancelButtonWrapper>
        )}
        {!isCancelButtonVisible && isResetButtonVisible && (
          <StyledResetButtonWrapper>
            <TextButton
              testID={TestId.ResetButton}
              text={t('modalPopUp.Reset')}
              textColor={colors.cancelText.hex}
              onPress={onResetModalHandler}
            />
          </StyledResetButtonWrapper>
        )}
        <StyledMenuTitle accessibilityRole="header" numberOfLines={1}>
          {menuTitle}
        </StyledMenuTitle>
        <StyledMenuItemWrapper>
          {isDoneButtonVisible && (
            <TextButton
              testID={TestId.DoneButton}
              text={t('modalPopUp.Done')}
              textColor={(isDoneButtonEnabled ? colors.quorelPurple : colors.greyText).hex}
              disabled={!isDoneButtonEnabled}
              onPress={onDoneModalHandler}
            />
          )}
        </StyledMenuItemWrapper>
      </StyledSubmitButtonWrapper>
      <StyledChildren>{children}</StyledChildren>
    </StyledModalContent>
  );
}

/** While the sheet leaves, it keeps its last look: screens empty their lists as they close it. */
const SheetUntilClosed = memo(Sheet, (_, next) => !next.isModalVisible);

/** The sheet that rises over the lower part of a screen. The screen decides whether it is shown. */
export function BottomPopUpModule(props: BottomPopUpModuleProps) {
  const { isModalVisible, marginTopPercentage = 100, onCancelModalHandler } = props;
  const { width, height } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState({ visible: false, mounted: false, opening: 0 });
  if (shown.visible !== isModalVisible) {
    setShown({
      visible: isModalVisible,
      mounted: true,
      opening: shown.opening + Number(isModalVisible),
    });
  }

  // The second tap of a double one lands beside the sheet that the first one opens.
  const hasRisen = useRef(false);
  useEffect(() => {
    hasRisen.current = false;
    const move = Animated.timing(progress, {
      toValue: isModalVisible ? 1 : 0,
      duration: isModalVisible ? 220 : 160,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({ finished }) => {
      hasRisen.current = finished && isModalVisible;
      if (finished && !isModalVisible) setShown((last) => ({ ...last, mounted: false }));
    });
    return () => move.stop();
  }, [isModalVisible, progress]);

  const top = Math.min((width * marginTopPercentage) / 100, height * (1 - leastShare));
  const sheetHeight = height - top;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [sheetHeight, 0] });
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.5] });
  return (
    <Modal
      visible={shown.mounted}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={onCancelModalHandler}
    >
      <Animated.View style={[styles.backdrop, { opacity }]} />
      <Pressable
        style={StyleSheet.absoluteFill}
        accessibilityRole="button"
        accessibilityLabel={t('common.Close')}
        // The keyboard closes the sheet with Escape; the first stop is the sheet's own.
        focusable={false}
        onPress={() => hasRisen.current && onCancelModalHandler?.()}
      />
      <Animated.View
        // A second tap on a choice would hit another one, as the sheet is sinking.
        pointerEvents={isModalVisible ? 'auto' : 'none'}
        style={[styles.sheet, { height: sheetHeight, transform: [{ translateY }] }]}
      >
        <SheetUntilClosed key={shown.opening} {...props} />
      </Animated.View>
    </Modal>
  );
}
