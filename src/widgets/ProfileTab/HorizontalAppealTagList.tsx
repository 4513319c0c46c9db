import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { balanced } from '@/components/balanced';
import { fittedWordSize } from '@/components/fittedFontSize';
import { Pressable } from '@/components/Pressable/Pressable';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { tagOpenHistoriesRequested } from '@/features/genreDetail/actions';
import { tagOpenRequestingSelector } from '@/features/genreDetail/selectors';
import type { Genre } from '@/features/profileDetail/records';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { stayHere } from '@/widgets/ProfileFooter/stayHere';

import { StyledSection, StyledTitle } from './styles';

const side = 44 * unit;
const padding = 3 * unit;
const textSize = theme.fontSizes.smaller.pixels;
const radius = 4 * unit;

const styles = StyleSheet.create({
  strip: { marginHorizontal: -8 * unit, ...({ overscrollBehaviorX: 'contain' } as object) },
  content: { gap: 4 * unit, paddingHorizontal: 8 * unit },
  tile: { width: side, height: side, overflow: 'hidden', borderRadius: radius },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding,
    backgroundColor: theme.colors.strongBlack.rgba(0.45),
  },
  text: {
    color: theme.colors.white.hex,
    fontSize: textSize,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

interface HorizontalAppealTagListProps {
  appealTags: readonly Genre[];
  /** Whose tags they are. */
  userId: number;
  /** Nobody pays for their own. */
  isOwn?: boolean;
}

/** The tags that a member has added to their profile. Some open for points, which their tile names. */
export function HorizontalAppealTagList({ appealTags, userId, isOwn }: HorizontalAppealTagListProps) {
  const dispatch = useAppDispatch();
  const [pressed, setPressed] = useState<number>();
  const isOpening = useAppSelector(tagOpenRequestingSelector);
  const open = (id: number) => {
    stayHere();
    setPressed(id);
    dispatch(tagOpenHistoriesRequested(userId, id));
  };
  return (
    <StyledSection>
      <StyledTitle accessibilityRole="header">{t('profileDetail.profile.titles.Genre')}</StyledTitle>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.content}
      >
        {appealTags.map(({ id, name, image, need_points: needPoints, opened }) => {
          const isLocked = !opened && !isOwn && needPoints > 0;
          const picture = (
            <ProfileImage
              imageUrl={{ uri: image }}
              width={side}
              height={side}
              blurRadius={isLocked ? 12 : undefined}
              hasAvatar={false}
            />
          );
          if (!isLocked) {
            return (
              <View key={id} style={styles.tile}>
                {picture}
                <View style={styles.layer}>
                  <Text
                    {...balanced}
                    numberOfLines={3}
                    style={[styles.text, { fontSize: fittedWordSize(name, side - 2 * padding, textSize) }]}
                  >
                    {name}
                  </Text>
                </View>
              </View>
            );
          }
          return (
            <Pressable key={id} style={styles.tile} disabled={isOpening} onPress={() => open(id)}>
              {picture}
              <View style={styles.layer}>
                {isOpening && pressed === id ? (
                  <Spinner color={theme.colors.white.hex} />
                ) : (
                  <Text {...balanced} style={styles.text}>
                    {t('genreDetail.openWithTap', { needPoints })}
                  </Text>
                )}
              </View>
            </Pressable>
          );
        })}
      </ScrollView>
    </StyledSection>
  );
}
