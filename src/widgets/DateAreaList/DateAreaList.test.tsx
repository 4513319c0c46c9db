import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { SelectableListDataType } from '@/components/SelectableList/options';
import { fetchDateAreaFailed, fetchDateAreaSuccess } from '@/features/dateArea/actions';
import {
  ActionType,
  changeAnswered,
  fetchMyProfileSuccess,
  updateProfile,
} from '@/features/editProfile/actions';
import type { EditedProfile } from '@/features/editProfile/records';
import { t } from '@/localization/translate';
import { testStore } from '@/store/testStore';

import { DateAreaList } from './DateAreaList';

const area = (id: number, name: string) => ({ id, name, sortOrder: id });
const groups = [
  {
    ...area(1, 'Tokyo'),
    children: [area(5, 'Ebisu'), area(6, 'Shibuya'), area(7, 'Ginza'), area(8, 'Ueno')],
  },
];

/** The sheet in profile editing, whose state is what the picker last told it. */
async function edit(savedAreas: string, isChanged = false) {
  const { store } = testStore([]);
  store.dispatch(fetchDateAreaSuccess(groups));
  const profileComes = (dateArea: string) =>
    act(() => store.dispatch(fetchMyProfileSuccess({ dateArea } as EditedProfile)));
  await profileComes(savedAreas);
  if (isChanged) [updateProfile('', ''), changeAnswered()].forEach(store.dispatch);
  const dispatched = jest.spyOn(store, 'dispatch');
  const close = jest.fn();
  const sheet = (selected: { id: number; name: string }[]) => (
    <Provider store={store}>
      <DateAreaList
        dataType={SelectableListDataType.EditProfile}
        isModalVisible
        onCancelModalHandler={close}
        selectedProfileSelectorItems={selected}
      />
    </Provider>
  );
  const idsOf = (type: string) => {
    const action = dispatched.mock.calls.findLast(([{ type: found }]) => found === type)?.[0];
    return (action as { items?: { id: number; name: string }[] } | undefined)?.items;
  };
  const { rerender } = await render(sheet([]));
  const done = async () => {
    await rerender(sheet(idsOf(ActionType.SelectProfileSelector) ?? []));
    await fireEvent.press(screen.getByText('Done'));
  };
  return {
    close,
    done,
    profileComes,
    saved: () => idsOf(ActionType.DoneProfileSelector)?.map(({ id }) => id),
  };
}

const tap = (name: string) => fireEvent.press(screen.getByText(name));

describe('in profile editing', () => {
  it('the areas of the profile are ticked and stay when one is added', async () => {
    const { done, saved } = await edit('Ebisu,Ueno');
    await tap('Tokyo');
    expect(screen.getByRole('checkbox', { name: 'Ebisu' })).toBeChecked();
    await tap('Ginza');
    await done();
    expect(saved()).toEqual([5, 8, 7]);
  });

  it('nothing is ticked or saved before the latest change has come back', async () => {
    const { close, done, profileComes, saved } = await edit('Ebisu', true);
    expect(screen.queryByText('Tokyo')).toBeNull();
    await done();
    expect([saved(), close.mock.calls.length]).toEqual([undefined, 1]);
    await profileComes('Ebisu,Ueno');
    await tap('Tokyo');
    await tap('Ginza');
    await done();
    expect(saved()).toEqual([5, 8, 7]);
  });

  it('the last area can be taken away', async () => {
    const { done, saved } = await edit('Ebisu');
    await tap('Tokyo');
    await tap('Ebisu');
    await done();
    expect(saved()).toEqual([]);
  });

  it.each(['', 'Ebisu'])('Done without a change only closes, with "%s" in the profile', async (areas) => {
    const { close, done, saved } = await edit(areas);
    await done();
    expect(saved()).toBeUndefined();
    expect(close).toHaveBeenCalledTimes(1);
  });
});

it('in the search filter reports every tap, and refuses a fourth area', async () => {
  const { store, actionTypes } = testStore([]);
  store.dispatch(fetchDateAreaSuccess(groups));
  const report = jest.fn();
  await render(
    <Provider store={store}>
      <DateAreaList
        dataType={SelectableListDataType.SearchFilter}
        isModalVisible
        onCancelModalHandler={() => {}}
        onValueChange={report}
      />
    </Provider>,
  );
  await tap('Tokyo');
  expect(report).not.toHaveBeenCalled();
  for (const name of ['Ebisu', 'Shibuya', 'Ginza', 'Ueno']) await tap(name);
  expect(report).toHaveBeenLastCalledWith('date_area', 7, 'Ginza', false);
  expect(screen.getByText('You can select up to 3')).toBeTruthy();
  await tap('Ebisu');
  expect(screen.queryByText('You can select up to 3')).toBeNull();
  await tap('Ueno');
  expect(report).toHaveBeenLastCalledWith('date_area', 8, 'Ueno', false);
  await tap('Done');
  expect(actionTypes().slice(-2)).toEqual(['SaveTempSelectedFilters', 'ClearTempModalFilters']);
});

it('asks for the areas once when they are missing, and again when the member wants it', async () => {
  const { store, actionTypes } = testStore([]);
  await render(
    <Provider store={store}>
      <DateAreaList
        dataType={SelectableListDataType.InstantDatePost}
        isModalVisible
        onCancelModalHandler={() => {}}
      />
    </Provider>,
  );
  expect(actionTypes()).toEqual(['FetchDateAreaRequested']);
  expect(screen.queryByText('Done')).toBeNull();
  await act(() => store.dispatch(fetchDateAreaFailed()));
  await fireEvent.press(screen.getByRole('button', { name: t('profileRegistration.Retry') }));
  expect(actionTypes().filter((type) => type === 'FetchDateAreaRequested')).toHaveLength(2);
});
