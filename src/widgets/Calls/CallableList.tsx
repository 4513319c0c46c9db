import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import question from '@assets/icons/genre/question.webp';

import { Gender } from '@/api/gender';
import { EmptyStrip } from '@/components/EmptyView/EmptyStrip';
import { Image } from '@/components/Image/Image';
import { List } from '@/components/List/List';
import { useRoom } from '@/components/List/steady';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { fetchCallableUsersRequest } from '@/features/calls/actions';
import { callableUsersSelector } from '@/features/calls/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import type { Matches } from '@/features/messages/records';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { CallableListItem } from './CallableListItem';
import { CallableUsersHelpModal } from './CallableUsersHelpModal';

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12 * unit },
  title: {
    flexShrink: 1,
    fontSize: 0.9 * theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  question: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  questionIcon: { width: 9 * unit, height: 9 * unit },
  list: { height: 32 * unit, marginBottom: 6.5 * unit },
  content: { paddingHorizontal: 6.5 * unit },
});

const renderItem = ({ item }: { item: Matches }) => <CallableListItem match={item} />;
const keyExtractor = ({ match }: Matches) => match.room_id;

/** The matched members who take calls now, above the conversations; nothing while there are none. */
export function CallableList() {
  const dispatch = useAppDispatch();
  const { matches, requesting, refreshing, isFinishedPaging } = useAppSelector(callableUsersSelector);
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const [isHelpVisible, setHelpVisible] = useState(false);
  const hasRoom = useRoom(matches.length > 0);
  if (!hasRoom) return null;
  const hasMore = !requesting && !refreshing && !isFinishedPaging;
  return (
    <View>
      <View style={styles.titleRow}>
        <Text accessibilityRole="header" style={styles.title}>
          {t(`calls.callableUsersTitle.${isMan ? 'MaleTitle' : 'FemaleTitle'}`)}
        </Text>
        <Pressable
          accessibilityLabel={t('calls.callableUsersTitle.Help')}
          onPress={() => setHelpVisible(true)}
          style={styles.question}
        >
          <Image source={question} resizeMode="contain" style={styles.questionIcon} />
        </Pressable>
      </View>
      <View style={styles.list}>
        {matches.length > 0 ? (
          <List
            horizontal
            data={matches}
            renderItem={renderItem}
            keyExtractor={keyExtractor}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.content}
            onEndReachedThreshold={0.3}
            onEndReached={() => hasMore && dispatch(fetchCallableUsersRequest())}
          />
        ) : (
          <EmptyStrip text={t('calls.callableUsersTitle.Nobody')} />
        )}
      </View>
      <CallableUsersHelpModal isVisible={isHelpVisible} onDismiss={() => setHelpVisible(false)} />
    </View>
  );
}
