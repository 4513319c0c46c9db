import { testStore } from '@/store/testStore';

import { bottomTab } from './bottomTab';

it('tells a reading voice which tab it is, and what is new there by now', () => {
  testStore([]);
  let badge = '';
  const tab = bottomTab({ image: 1, name: 'main.tab.Talk', badge: () => badge });
  const heard = ['', 'N', '7', '99+'].map((shown) => {
    badge = shown;
    return tab.tabBarAccessibilityLabel;
  });
  expect(heard).toEqual(['Talk', 'Talk, new', 'Talk, 7 unread', 'Talk, 99+ unread']);
});
