import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import type { RelatedMember } from '@/api/relatedMembers';
import { fetchFromYouListRequested, fetchFromYouListSucceeded } from '@/features/fromYou/actions';
import { updateProfile } from '@/features/profileDetail/actions';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { testStore } from '@/store/testStore';

import { ProfileDetail } from './ProfileDetail';
import type { ProfilePageProps } from './ProfilePage';

jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ setParams: jest.fn() }),
}));
jest.mock('./ProfilePage', () => ({
  ProfilePage: ({ params }: ProfilePageProps) => <MockText>{`Page of ${params.name}`}</MockText>,
}));
jest.mock('@/widgets/PromoteNotificationModal/FirstLikePrompt', () => ({ FirstLikePrompt: () => null }));
const { Text: MockText } = jest.requireActual('react-native');

it('offers the menu of whom the viewer sees, and none while a swipe is still under way', async () => {
  const { store } = testStore([]);
  const listed = [1, 2].map((userId) => ({ userId, name: `Member ${userId}` }) as RelatedMember);
  store.dispatch(fetchFromYouListRequested());
  store.dispatch(fetchFromYouListSucceeded(listed, 10));
  for (const { userId, name } of listed) store.dispatch(updateProfile(userId, { userId, name }));
  const profileOf = (userId: number) => {
    const route = { params: { userId, searchResultsReducerKey: 'fromYouList' } };
    return (
      <Provider store={store}>
        <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
          <ProfileDetail {...({ route } as ScreenProps<'ProfileDetail'>)} />
        </SafeAreaInsetsContext>
      </Provider>
    );
  };
  const { rerender } = await render(profileOf(1));
  const { width } = Dimensions.get('window');
  const swipeTo = (place: number) =>
    fireEvent.scroll(screen.getByText('Page of Member 1', { includeHiddenElements: true }), {
      nativeEvent: { contentOffset: { x: place * width, y: 0 } },
    });
  for (const place of [0.2, 0.8]) {
    await swipeTo(place);
    await fireEvent.press(screen.getByLabelText(t('common.Menu')));
  }
  expect(showActionSheet).not.toHaveBeenCalled();
  await swipeTo(1);
  await fireEvent.press(screen.getByLabelText(t('common.Menu')));
  const [{ options }, choose] = jest.mocked(showActionSheet).mock.lastCall!;
  choose(options.indexOf(t('menuList.ReportViolation')));
  expect(jest.mocked(navigateTo).mock.lastCall?.[1]).toMatchObject({ name: 'Member 2' });

  // A push leads to somebody else in the middle of the next turn.
  await swipeTo(0.6);
  await rerender(profileOf(2));
  await fireEvent.press(screen.getByLabelText(t('common.Menu')));
  expect(showActionSheet).toHaveBeenCalledTimes(2);
});
