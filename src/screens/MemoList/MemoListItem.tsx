/*
 * Draws one memo as a row with portrait, name line, date and the first line of the text. A tap
 * opens the memo screen with the member's details taken from the record, while the swipe action
 * and the row's menu both lead to the same question before anything is deleted. Confirming only
 * dispatches the request; the row does not remove itself but goes when the list stops containing
 * it. The sizes at the top serve both the styles and the calculation of the room left for the
 * name.
 */
import { memo as remembered } from 'react';
import { StyleSheet, View } from 'react-native';

import trash from '@assets/icons/delete/delete-icon.webp';
import memoIcon from '@assets/icons/memo/memo_icon.webp';

import type { Gender } from '@/api/gender';
import { fittedFontSize } from '@/components/fittedFontSize';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { SwipeRow } from '@/components/SwipeRow/SwipeRow';
import { Text } from '@/components/Text/Text';
import { deleteMemoRequested } from '@/features/memo/actions';
import type { Memo } from '@/features/memo/records';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { dispatch } from '@/store/instance';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const pictureSide = 32.5 * unit;
const margin = 10 * unit;
const gap = 5 * unit;
const nameSize = fontSizes.medium.pixels;
/**
 * The width left for the name beside the portrait: two margins, the picture and the gap take 20 +
 * 32.5 + 5 = 57.5 units off the screen width. It has to follow the paddings and the gap of `block`
 * and `line`, or the name would be fitted to a wrong width.
 */
const nameWidth = Layout.screen.width - 2 * margin - pictureSide - gap;

const styles = StyleSheet.create({
  block: {
    gap: 4 * unit,
    paddingHorizontal: margin,
    paddingVertical: 6 * unit,
    backgroundColor: colors.white.hex,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap },
  texts: { flex: 1, gap: 2 * unit },
  name: { fontWeight: fontWeights.bold.numerical },
  date: { flexDirection: 'row', alignItems: 'center', gap: 2 * unit },
  icon: { width: 7 * unit, height: 7 * unit },
  dateText: { color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels },
  body: {
    paddingHorizontal: 6 * unit,
    paddingVertical: 5 * unit,
    borderRadius: 4 * unit,
    backgroundColor: colors.backgroundColor.hex,
  },
  nothing: { color: colors.greyText.hex },
});

/**
 * Takes the whole memo, since the delete request is made from the record and not from its id
 * alone.
 */
const askToDelete = (memo: Memo) =>
  showAlert(t('memoDeletion.updateAlert.Title'), t('memoDeletion.updateAlert.Body'), [
    { text: t('memoDeletion.updateAlert.Cancel'), style: 'cancel' },
    {
      text: t('memoDeletion.updateAlert.Confirm'),
      style: 'destructive',
      // The only button with a handler, so cancelling dispatches nothing. `void` drops what
      // dispatch returns.
      onPress: () => void dispatch(deleteMemoRequested(memo)),
    },
  ]);

interface MemoListItemProps {
  /**
   * Compared by reference, because the component is wrapped in React's memo: a changed memo has to
   * arrive as a new object for the row to be drawn again.
   */
  memo: Memo;
  /** Of the member whom it is about. */
  gender: Gender;
}

/** A memo in the list: about whom it is, and how it begins. */
export const MemoListItem = remembered(function MemoListItem({ memo, gender }: MemoListItemProps) {
  // `body` may be empty. The row then shows a grey placeholder, and the accessibility label leaves
  // the part out, so that title and date are read without a trailing comma.
  const { id, userId, profileImageUrl, name, age, city, body, updatedAt, isDeletedUser } = memo;
  // Used three times: as the visible name, as the start of the accessibility label and as the text
  // whose length decides the font size. Building it once keeps the three in step.
  const title = memberLine({ name, age, city });
  const ask = () => askToDelete(memo);
  return (
    <SwipeRow key={id} label={t('memoDeletion.updateAlert.Confirm')} icon={trash} onPress={ask}>
      <Pressable
        accessibilityLabel={[title, updatedAt, body].filter(Boolean).join(', ')}
        onPress={() =>
          navigateTo(RouteName.Memo, { userId, profileImageUrl, name, age, city, isDeletedUser })
        }
        onMenu={ask}
        style={styles.block}
      >
        <View style={styles.line}>
          <Portrait
            imageUrl={{ uri: profileImageUrl }}
            gender={gender}
            age={age}
            userId={userId}
            side={pictureSide}
          />
          <View style={styles.texts}>
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.name, { fontSize: fittedFontSize(title, nameWidth, nameSize) }]}
            >
              {title}
            </Text>
            <View style={styles.date}>
              <Image source={memoIcon} resizeMode="contain" style={styles.icon} />
              <Text style={styles.dateText}>{updatedAt}</Text>
            </View>
          </View>
        </View>
        <View style={styles.body}>
          <Text numberOfLines={1} style={!body && styles.nothing}>
            {body || t('memoList.BodyPlaceholder')}
          </Text>
        </View>
      </Pressable>
    </SwipeRow>
  );
});
