/*
 * Collects a caster's wish and gift, then starts her live once she has confirmed the rules. The
 * two forms fill local state, which BegInputView shows and which unlocks the button. The button
 * only opens the modal; its confirmation sends the start request. The room replaces this view as
 * soon as the store holds her live.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { balanced } from '@/components/balanced';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { startLiveRequested } from '@/features/live/actions';
import { requestingSelector } from '@/features/live/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { ProhibitedModal } from './ProhibitedModal';
import { BegContentForm } from './wish/BegContentForm';
import { BegGiftForm } from './wish/BegGiftForm';
import { BegInputView } from './wish/BegInputView';

const { colors, fontSizes, fontWeights } = theme;
/**
 * Height and half the width of the small triangle. A view without content, with a white top border
 * and transparent sides, shows a tip pointing down, here 10 * unit wide and 5 * unit high.
 */
const arrow = 5 * unit;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  notice: {
    alignSelf: 'center',
    maxWidth: '88%',
    marginTop: 6 * unit,
    paddingVertical: 5 * unit,
    paddingHorizontal: 8 * unit,
    borderRadius: 6 * unit,
    backgroundColor: colors.white.hex,
  },
  noticeText: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  space: { flex: 1 },
  triangle: {
    alignSelf: 'center',
    borderTopWidth: arrow,
    borderLeftWidth: arrow,
    borderRightWidth: arrow,
    borderTopColor: colors.white.hex,
    borderLeftColor: colors.transparent.hex,
    borderRightColor: colors.transparent.hex,
  },
  start: { margin: 8 * unit },
});

const Notice = ({ children }: { children: string }) => (
  <View style={styles.notice}>
    <Text {...balanced} style={styles.noticeText}>
      {children}
    </Text>
  </View>
);

/** What a caster does before her live: she says what she wishes for, and agrees to the rules. */
export function LiveReady({ headerHeight }: { headerHeight: number }) {
  const dispatch = useAppDispatch();
  const isStarting = useAppSelector(requestingSelector);
  const [content, setContent] = useState<string>();
  const [giftId, setGiftId] = useState<number>();
  const [areRulesVisible, setRulesVisible] = useState(false);
  // Both are needed, and an empty text or a gift id of 0 counts as missing.
  const isReady = Boolean(content && giftId);
  const close = () => setRulesVisible(false);
  // The notice changes place with isReady: first it stands under the wish and asks for input, then
  // it sits above the button with the triangle pointing at it.
  return (
    <View style={[styles.screen, { paddingTop: headerHeight }]}>
      <BegInputView content={content} giftId={giftId} />
      {!isReady && <Notice>{t('live.InputGift')}</Notice>}
      <View style={styles.space} />
      {isReady && (
        <>
          <Notice>{t('live.LiveReady')}</Notice>
          <View style={styles.triangle} />
        </>
      )}
      <NextButton
        disabled={!isReady}
        loading={isStarting}
        onPress={() => setRulesVisible(true)}
        style={styles.start}
      >
        {t('live.Start')}
      </NextButton>
      <FootSpace />
      <BegContentForm defaultValue={content} onSubmit={setContent} />
      <BegGiftForm onSubmit={setGiftId} />
      <ProhibitedModal
        isVisible={areRulesVisible}
        onConfirmed={() => {
          close();
          // The check is repeated for the types: isReady does not tell TypeScript that both values
          // are defined.
          if (content && giftId) dispatch(startLiveRequested(content, giftId));
        }}
        onPressDetail={() => {
          // Opening the details is no consent. The modal closes without a start, and she has to
          // press the button again.
          close();
          navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.LiveRules });
        }}
        onClose={close}
      />
    </View>
  );
}
