import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import type { BlockedMember } from '@/features/blockList/records';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

import { TestId } from './testId';

const side = 43 * unit;
const { colors, fontSizes, fontWeights } = theme;

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 * unit, padding: 6 * unit },
  facts: { flex: 1, gap: 2 * unit },
  title: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  detail: { color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels },
  button: {
    minWidth: 44 * unit,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5 * unit,
    borderWidth: 1,
    borderColor: colors.quorelPurple.hex,
    borderRadius: 22,
  },
  buttonText: {
    color: colors.quorelPurple.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  disabled: { opacity: 0.5 },
});

interface BlockListItemProps {
  member: BlockedMember;
  disabled: boolean;
  loading: boolean;
  onUnblock: (userId: number) => void;
}

/** A blocked member, and the way to lift the block. */
export const BlockListItem = memo(function BlockListItem({
  member,
  disabled,
  loading,
  onUnblock,
}: BlockListItemProps) {
  const { userId, name, age, gender, profAddress, height, profJob, imageUrl } = member;
  const detail = [height && t('commonUserListCell.Height', { height }), profJob].filter(Boolean).join('  ');
  return (
    <View testID={TestId.BlockListItemWrapper} style={styles.row}>
      <Portrait imageUrl={{ uri: imageUrl }} side={side} gender={gender} age={age} userId={userId} />
      <View style={styles.facts}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
          {memberLine({ name, age, city: profAddress })}
        </Text>
        {detail !== '' && (
          <Text numberOfLines={1} style={styles.detail}>
            {detail}
          </Text>
        )}
      </View>
      <Pressable
        testID={TestId.BlockListItemBlockButton}
        accessibilityLabel={`${t('blockList.unblockButton')}, ${name}`}
        aria-busy={loading}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={() => onUnblock(userId)}
        style={[styles.button, disabled && !loading && styles.disabled]}
      >
        {loading ? <Spinner /> : <Text style={styles.buttonText}>{t('blockList.unblockButton')}</Text>}
      </Pressable>
    </View>
  );
});
