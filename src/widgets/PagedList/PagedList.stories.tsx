import { useEffect, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';

import search from '@assets/icons/empty_view/search.webp';

import { Gender } from '@/api/gender';
import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';
import { CommonUserListCell } from '@/widgets/CommonUserListCell/CommonUserListCell';
import { joinedSections, pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { SectionedList } from './SectionedList';

const pageSize = 20;
const photos = [101, 102, 201, 202];

const visitor = (userId: number) => ({
  userId,
  name: `葵 Aoi ${userId}`,
  gender: Gender.Woman,
  age: 20 + (userId % 20),
  city: '東京都 Tokyo',
  profileImageUrl: memberPicture(photos[userId % photos.length]!).uri,
});
const day = (page: number) => ({
  day: `12/${24 - page}`,
  data: Array.from({ length: pageSize }, (_, index) => visitor(page * pageSize + index)),
});

interface State extends Paged, Paging {
  pages: ReturnType<typeof day>[][];
}
const nobody: State = { ...unasked, pages: [] };
const list = pagedList(nobody, 'pages');

const styles = StyleSheet.create({ window: { height: 480 } });

interface ListProps {
  state: State;
  onNextPage?: () => void;
  onRefresh?: () => void;
}
const Visitors = ({ state, onNextPage = () => {}, onRefresh }: ListProps) => (
  <View style={styles.window}>
    <SectionedList
      sections={joinedSections(state.pages, 'day')}
      heading="day"
      paging={state}
      onNextPage={onNextPage}
      onRefresh={onRefresh}
      renderRow={(profile) => <CommonUserListCell profile={profile} />}
      keyOf={({ userId }) => String(userId)}
      empty={{ imageSource: search, title: t('emptyView.searchResult.Title') }}
    />
  </View>
);

/** A slice and its service in one: five days, each after a moment. */
function FiveDays() {
  const [state, change] = useReducer(
    (now: State, step: (now: State) => State) => step(now),
    nobody,
    list.asked,
  );
  const answer = () =>
    void setTimeout(
      () =>
        change((now) =>
          list.arrived(now, { rows: now.pageNumber > 5 ? [] : [day(now.pageNumber)], pageSize }),
        ),
      800,
    );
  useEffect(answer, []);
  const ask = (step: (now: State) => State) => () => {
    change(step);
    answer();
  };
  return <Visitors state={state} onNextPage={ask(list.asked)} onRefresh={ask(list.askedAnew)} />;
}

const onePage = list.arrived(list.asked(nobody), { rows: [day(1)], pageSize });

export const stories: Stories = {
  'Pages of visitors': FiveDays,
  'First page on its way': () => <Visitors state={list.asked(nobody)} />,
  'First page failed': () => <Visitors state={list.failed(list.asked(nobody))} />,
  'Next page failed': () => <Visitors state={list.failed(list.asked(onePage))} />,
  Nobody: () => <Visitors state={{ ...nobody, isFinishedPaging: true }} />,
};
