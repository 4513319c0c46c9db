/*
 * Draws a card inside a fading modal: a head, a scrolling list with one marked row for each
 * prohibition, and a foot with two buttons. It keeps no state of its own. The parent decides
 * through a flag whether the card shows, and learns of a press or a dismissal through callbacks.
 * The words come from one group of translations.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import mark from '@assets/icons/prohibited_mark.webp';

import { balanced } from '@/components/balanced';
import { CardHead } from '@/components/CardHead/CardHead';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

/**
 * Card and list may both shrink, so when height runs short the list gives way and scrolls, while
 * the foot keeps its buttons in view.
 */
const styles = StyleSheet.create({
  card: {
    width: '88%',
    maxWidth: 170 * unit,
    flexShrink: 1,
    borderRadius: 10 * unit,
    overflow: 'hidden',
    backgroundColor: colors.white.hex,
  },
  list: { flexShrink: 1 },
  items: { gap: 6 * unit, padding: 10 * unit },
  item: { flexDirection: 'row', alignItems: 'center', gap: 5 * unit },
  mark: { width: 12 * unit, height: 12 * unit },
  text: { flex: 1, lineHeight: 1.4 * fontSizes.small.pixels },
  foot: { paddingHorizontal: 10 * unit, paddingBottom: 10 * unit },
  rules: { alignSelf: 'flex-end' },
});

/**
 * Puts the common prefix before a key: 'Title' is looked up as 'live.prohibitedModal.Title'.
 */
const text = (key: string) => t(`live.prohibitedModal.${key}`);
/**
 * Each number is part of a translation key, so 3 shows 'prohibited.Prohibited3'. Another number
 * here needs a text under its key.
 */
const prohibited = [1, 2, 3, 4, 5, 6, 7];

/**
 * None of the callbacks hides the modal by itself; it stays until the parent turns isVisible off.
 */
interface ProhibitedModalProps {
  isVisible: boolean;
  onConfirmed: () => void;
  onPressDetail: () => void;
  onClose: () => void;
}

/** What nobody may do in a live. Her live begins once she has agreed. */
export const ProhibitedModal = ({ isVisible, onConfirmed, onPressDetail, onClose }: ProhibitedModalProps) => (
  <FadeModal isVisible={isVisible} name={text('Title')} onDismiss={onClose}>
    <View style={styles.card}>
      <CardHead title={text('Title')} detail={text('DetailText')} />
      <ScrollView style={styles.list} contentContainerStyle={styles.items}>
        {prohibited.map((number) => (
          <View key={number} style={styles.item}>
            <Image source={mark} resizeMode="contain" style={styles.mark} />
            <Text {...balanced} style={styles.text}>
              {text(`prohibited.Prohibited${number}`)}
            </Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <TextButton text={text('DetailButtonText')} onPress={onPressDetail} style={styles.rules} />
        <NextButton onPress={onConfirmed}>{text('ConfirmedButtonText')}</NextButton>
      </View>
    </View>
  </FadeModal>
);
