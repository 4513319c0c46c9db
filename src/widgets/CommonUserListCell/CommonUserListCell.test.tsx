import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RelationType } from '@/features/freeLike/records';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { CommonUserListCell, type CommonUserListCellProps } from './CommonUserListCell';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const member = { userId: 7, name: 'Aoi', age: 28, city: 'Tokyo', gender: 'female', height: 160 } as const;

async function show(props: Partial<CommonUserListCellProps>) {
  const { store, actionTypes } = testStore([]);
  await render(
    <Provider store={store}>
      <CommonUserListCell profile={member} {...props} />
    </Provider>,
  );
  return { actionTypes, row: screen.getByRole('button', { name: /Aoi/ }) };
}

const forced = {
  searchResultsReducerKey: 'forceRecommend',
  freeLikeRelationType: RelationType.ForceRelation,
};
const liked = { ...member, outgoingLike: true };

it.each([
  ['a list', { searchResultsReducerKey: 'visitorList' }, 'ProfileDetail', 'Default'],
  ['the recommendation after signing up', forced, 'ForceProfileDetail', 'ForceRecommend'],
  [
    'that recommendation without a free like',
    { searchResultsReducerKey: 'forceRecommend', profile: liked },
    'ForceProfileDetail',
    'ForceRecommend',
  ],
])('a tap in %s opens the profile', async (_, props, route, transitionSource) => {
  const { row } = await show(props);
  await fireEvent.press(row);
  expect(navigateTo).toHaveBeenCalledWith(
    route,
    expect.objectContaining({ userId: 7, name: 'Aoi', age: 28, city: 'Tokyo', transitionSource }),
  );
});

it.each([
  ['of a member who has left', { profile: { ...member, isDeletedUser: true } }, 'This member has left'],
  ['of somebody liked already', { ...forced, profile: liked }, ''],
])('a tap on the row %s says why nothing opens', async (_, props, title) => {
  const { row } = await show(props);
  await fireEvent.press(row);
  expect(navigateTo).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledWith(title, expect.stringMatching(/./));
});

it('its button likes the member and leaves the row closed, even where the row ignores taps', async () => {
  const { row, actionTypes } = await show({ transitionDisabled: true });
  await fireEvent.press(row);
  await fireEvent.press(screen.getByRole('button', { name: 'Like' }));
  expect(navigateTo).not.toHaveBeenCalled();
  expect(actionTypes()).toEqual(['LikeRequest']);
});

it('says to reading voices that a member has a yellow card', async () => {
  const { row } = await show({ profile: { ...member, isYellowcard: true } });
  expect(row.props.accessibilityLabel).toBe('Aoi 28 Tokyo, This member has been cautioned');
});
