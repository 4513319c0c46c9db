import { Image, StyleSheet } from 'react-native';

import two from '@assets/icons/column_2.webp';
import three from '@assets/icons/column_3.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { setSearchResultNumColumns } from '@/features/searchResult/actions';
import { searchResultNumColumnsSelector } from '@/features/searchResult/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    minHeight: 44,
    // The first members keep a distance of their own.
    marginBottom: -5 * unit,
    paddingHorizontal: 5 * unit,
  },
  icon: { width: 10 * unit, height: 10 * unit },
  label: {
    marginLeft: 3 * unit,
    color: theme.colors.quorelPurple.hex,
    fontSize: theme.fontSizes.small.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

/** Shows the grid that a tap makes: two large photos in a row, or three small ones. */
export function ColumnSwitch() {
  const dispatch = useAppDispatch();
  const isTwo = useAppSelector(searchResultNumColumnsSelector) === 2;
  return (
    <Pressable style={styles.button} onPress={() => dispatch(setSearchResultNumColumns(isTwo ? 3 : 2))}>
      <Image source={isTwo ? three : two} resizeMode="contain" style={styles.icon} />
      <Text style={styles.label}>{t('searchResult.DisplaySwitching')}</Text>
    </Pressable>
  );
}
