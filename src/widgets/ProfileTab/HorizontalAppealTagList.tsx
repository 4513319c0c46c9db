import { ScrollView, StyleSheet, View } from 'react-native';

import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { Text } from '@/components/Text/Text';
import type { Genre } from '@/features/profileDetail/records';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

import { StyledSection, StyledTitle } from './styles';

const side = 44 * unit;
const radius = 4 * unit;

const styles = StyleSheet.create({
  strip: { marginHorizontal: -8 * unit, ...({ overscrollBehaviorX: 'contain' } as object) },
  content: { gap: 4 * unit, paddingHorizontal: 8 * unit },
  tile: { width: side, height: side, overflow: 'hidden', borderRadius: radius },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 3 * unit,
    backgroundColor: theme.colors.strongBlack.rgba(0.45),
  },
  text: {
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

/** The tags that a member has added to their profile. */
export const HorizontalAppealTagList = ({ appealTags }: { appealTags: readonly Genre[]; userId: number }) => (
  <StyledSection>
    <StyledTitle accessibilityRole="header">{t('profileDetail.profile.titles.Genre')}</StyledTitle>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {appealTags
        .filter(({ opened, need_points }) => opened || need_points <= 0)
        .map(({ id, name, image }) => (
          <View key={id} style={styles.tile}>
            <ProfileImage imageUrl={{ uri: image }} width={side} height={side} />
            <View style={styles.layer}>
              <Text style={styles.text} numberOfLines={3}>
                {name}
              </Text>
            </View>
          </View>
        ))}
    </ScrollView>
  </StyledSection>
);
