/*
 * Frames one of the member's own calls in a card: a head with title and icon, a scrolling part
 * that starts with a fixed subtitle and goes on with the children, and a footer that stays put
 * below it. It keeps no state: the caller holds the visibility and changes it in onClose.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type ImageSourcePropType } from 'react-native';

import { CardHead } from '@/components/CardHead/CardHead';
import { CardModal } from '@/components/CardModal/CardModal';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * A ScrollView grows to fill its parent by default. With flexGrow 0 it is no higher than its
 * content, so a short call leaves no gap above the footer.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'center' },
  icon: { width: 11 * unit, height: 11 * unit, tintColor: colors.meetupYellow.hex },
  scroller: { flexGrow: 0 },
  content: { gap: 6 * unit, padding: 8 * unit },
  subtitle: { fontSize: fontSizes.small.pixels, fontWeight: fontWeights.bold.numerical },
});

interface OwnCallModalProps {
  isVisible: boolean;
  /**
   * Both the dismissal of the card and its close button end here, so the caller has one place to
   * handle them.
   */
  onClose: () => void;
  icon: ImageSourcePropType;
  title: string;
  children: ReactNode;
  /** Below what scrolls. */
  footer: ReactNode;
}

/** What the member has called for, and what can be done about it. */
export const OwnCallModal = ({ isVisible, onClose, icon, title, children, footer }: OwnCallModalProps) => (
  <CardModal
    name={title}
    isVisible={isVisible}
    onDismiss={onClose}
    onPressBeside={null}
    onPressCloseButton={onClose}
  >
    <CardHead title={title} style={styles.header}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
    </CardHead>
    <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
      <Text style={styles.subtitle}>{t('meetUp.MeetByDateRecruitingDetailTitle')}</Text>
      {children}
    </ScrollView>
    {footer}
  </CardModal>
);
