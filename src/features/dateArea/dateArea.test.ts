import { testStore } from '@/store/testStore';

import { fetchDateAreaRequested } from './actions';
import { DateAreaSaga } from './saga';
import { dateAreaListItemsSelector } from './selectors';

const route = 'GET /v1/profile_masters/date_area';
const group = (id: number, children: unknown = [{ id: id * 10, name: `Area ${id}`, sort_order: 1 }]) => ({
  id,
  name: `Group ${id}`,
  sort_order: id,
  children,
});

it('holds the groups of areas in the service’s order, without the ill-formed ones', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const contents = [group(2), group(3, [{ id: 30, name: null, sort_order: 1 }]), group(1)];
  const { store, settle } = testStore([DateAreaSaga], { [route]: { body: { result: true, contents } } });
  store.dispatch(fetchDateAreaRequested());
  await settle();
  expect(dateAreaListItemsSelector(store.getState())).toEqual([
    { id: 2, name: 'Group 2', sortOrder: 2, children: [{ id: 20, name: 'Area 2', sortOrder: 1 }] },
    { id: 1, name: 'Group 1', sortOrder: 1, children: [{ id: 10, name: 'Area 1', sortOrder: 1 }] },
  ]);
  complaints.mockRestore();
});

it.each([
  ['a reply without areas', { body: { result: true } }, []],
  ['a refusal', { status: 500, body: {} }, undefined],
])('after %s holds %j', async (_, reply, held) => {
  const { store, settle } = testStore([DateAreaSaga], { [route]: reply });
  store.dispatch(fetchDateAreaRequested());
  await settle();
  expect(store.getState().dateArea).toEqual({ requesting: false, ...(held && { listItems: held }) });
});
