import calendar from '@assets/icons/bottom_tab/calender.webp';

import { bottomTab } from '@/widgets/BottomTab/bottomTab';

import { TestId } from './testId';

export const BulletinBoardOptions = bottomTab({
  image: calendar,
  name: 'main.tab.Post',
  buttonTestID: TestId.BulletinBoardBottomMenuButton,
});
