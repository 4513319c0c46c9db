import { currentFavoriteFolder, favoriteFoldersSelector } from '@/features/favoriteFolder/selectors';
import * as folder from '@/features/favoriteFolder/actions';
import { FavoriteFolderSaga } from '@/features/favoriteFolder/saga';
import * as list from '@/features/favoriteList/actions';
import { FavoriteListSaga } from '@/features/favoriteList/saga';
import { favoriteFolderStateSelector, favoriteListSelector } from '@/features/favoriteList/selectors';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import * as visitors from '@/features/visitors/actions';
import { VisitorsSaga } from '@/features/visitors/saga';
import { visitorListSelector } from '@/features/visitors/selectors';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Call, type Replies } from '@/store/testStore';

import { operateFavoriteRequested, Operator } from './actions';
import { FavoriteSaga } from './saga';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const member = (user_id: number, changes: object = {}) => ({
  profile: {
    user_id,
    name: `Member ${user_id}`,
    sex_enum: 'male',
    age: 30,
    prof_address: 'Tokyo',
    height: 170,
    prof_job: null,
    online: true,
  },
  incomming_relation: false,
  incomming_relation_at: null,
  incomming_relation_message: null,
  outcomming_block: false,
  incomming_block: false,
  relation_point: 1,
  ...changes,
});

const favorites = 'GET /v3/users/outcomming/favorites/';
const move = 'POST /v1/users/outcomming/favorites/update_folder';
const done = { body: { result: true } };

/** Folder 1 holds the members 11 and 12, folder 2 holds 21, unless a test changes it. */
function open(replies: Replies = {}) {
  const held: Record<string, number[]> = { 1: [11, 12], 2: [21] };
  const service = testStore([FavoriteSaga, FavoriteFolderSaga, FavoriteListSaga, VisitorsSaga], {
    [favorites]: ({ query }: Call) => ({
      body: { disp_count: 20, profiles: held[query.folder_id ?? '']?.map((id) => member(id)) },
    }),
    'GET /v1/users/favorite_folders': { body: { contents: [{ id: 1, name: 'One' }] } },
    [move]: done,
    'POST /v1/users/outcomming/favorites/delete': done,
    'POST /v1/users/outcomming/favorites/create': done,
    ...replies,
  });
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const stateOf = (id: number) => favoriteFolderStateSelector(id)(service.store.getState());
  return {
    ...service,
    held,
    stateOf,
    idsIn: (id: number) => favoriteListSelector(id)(service.store.getState()).map(({ userId }) => userId),
    async fetch(...ids: number[]) {
      for (const id of ids) service.store.dispatch(list.favoriteListRequested(id));
      await service.settle();
    },
  };
}

beforeEach(() => jest.mocked(showAlert).mockClear());

it('keeps each reply in the folder that it was asked for, whichever is in front by then', async () => {
  const { idsIn, fetch, callsTo } = open();
  await fetch(1, 2);
  expect([idsIn(1), idsIn(2)]).toEqual([[11, 12], [21]]);
  expect(callsTo(favorites)[0]?.query).toMatchObject({ page: '1', folder_id: '1', order: 'DESC' });
});

it('leaves out who has been blocked since', async () => {
  const profiles = [member(1), member(2, { outcomming_block: true })];
  const { idsIn, fetch } = open({ [favorites]: { body: { disp_count: 20, profiles } } });
  await fetch(1);
  expect(idsIn(1)).toEqual([1]);
});

it('ends a folder by what the service sent, not by what could be read', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const full = [member(1), member(2, { relation_point: 'x' })];
  const { idsIn, stateOf, fetch } = open({ [favorites]: { body: { disp_count: 2, profiles: full } } });
  await fetch(1);
  expect(idsIn(1)).toEqual([1]);
  expect(stateOf(1)).toMatchObject({ isFinishedPaging: false, pageNumber: 2 });
  complaints.mockRestore();
});

it('shows a moved member in the other folder at once, or as soon as that one is fetched', async () => {
  const { store, idsIn, fetch } = open();
  await fetch(1, 2);
  store.dispatch(list.moveFavoriteItem(12, 2));
  expect([idsIn(1), idsIn(2)]).toEqual([[11], [12, 21]]);
  store.dispatch(list.moveFavoriteItem(12, 2));
  expect(idsIn(2)).toEqual([12, 21]);
  store.dispatch(list.moveFavoriteItem(11, 3));
  expect([idsIn(1), idsIn(2), idsIn(3)]).toEqual([[], [12, 21], []]);
});

it('shows whoever is moved while the other folder is on its way', async () => {
  let answer: () => void = () => undefined;
  const running = open({
    [favorites]: ({ query }: Call) => {
      const profiles = running.held[query.folder_id ?? '']?.map((id) => member(id));
      const reply = { body: { disp_count: 20, profiles } };
      // The first answer for the other folder is older than the move.
      if (query.folder_id !== '2' || profiles?.length !== 1) return reply;
      return new Promise((resolve) => (answer = () => resolve(reply)));
    },
    [move]: () => {
      Object.assign(running.held, { 1: [11], 2: [12, 21] });
      return done;
    },
  });
  const { store, idsIn, fetch, settle } = running;
  await fetch(1, 2);
  store.dispatch(folder.updateFavoriteFolderRequest(12, 2));
  store.dispatch(list.moveFavoriteItem(12, 2));
  await settle();
  answer();
  await settle();
  expect([idsIn(1), idsIn(2)]).toEqual([[11], [12, 21]]);
});

it('keeps the order of a folder whose refresh fails; one that succeeds begins with the newest', async () => {
  let isDown = false;
  const { store, stateOf, fetch, settle, callsTo } = open({
    [favorites]: ({ query }: Call) =>
      isDown
        ? { status: 500, body: {} }
        : { body: { disp_count: 1, profiles: [member(Number(query.page))] } },
  });
  const orders = () => callsTo(favorites).map(({ query }) => `${query.page} ${query.order}`);
  store.dispatch(list.updateCurrentFavoriteFolderId(1));
  store.dispatch(list.updateFavoriteFolderOrder('ASC'));
  await fetch(1);
  isDown = true;
  store.dispatch(list.refreshFavoriteList(1));
  await settle();
  isDown = false;
  await fetch(1);
  expect(stateOf(1).order).toBe('ASC');
  store.dispatch(list.refreshFavoriteList(1));
  await settle();
  await fetch(1);
  expect(stateOf(1).order).toBe('DESC');
  expect(orders()).toEqual(['1 ASC', '1 DESC', '2 ASC', '1 DESC', '2 DESC']);
});

it.each([
  ['refused', { body: { result: false, message: 'Not now', error_code: 1 } }, 'Not now'],
  ['unanswered', undefined, expect.any(String)],
])(
  'after a move that was %s, the folders have to be asked for again, and the member is told',
  async (_, reply, text) => {
    const { store, stateOf, fetch, settle } = open({ [move]: reply as never });
    await fetch(1, 2);
    store.dispatch(list.updateCurrentFavoriteFolderId(2));
    store.dispatch(list.updateFavoriteFolderOrder('ASC'));
    store.dispatch(folder.updateFavoriteFolderRequest(12, 2));
    store.dispatch(list.moveFavoriteItem(12, 2));
    await settle();
    expect(stateOf(1)).toMatchObject({ hasFetched: false, pageNumber: 1, order: 'DESC' });
    expect(stateOf(2)).toMatchObject({ hasFetched: false, pageNumber: 1, order: 'ASC' });
    expect(showAlert).toHaveBeenCalledWith(undefined, text);
  },
);

it('a removed favorite leaves every folder and the visitors; an added one changes neither', async () => {
  const days = { visitors: [{ visit_date: '2026-12-21', profiles: [member(11), member(30)] }] };
  const { store, idsIn, fetch, settle, calls } = open({ 'GET /v3/users/visitors': { body: days } });
  await fetch(1, 2);
  store.dispatch(visitors.fetchVisitorListRequested());
  await settle();
  const came = () =>
    visitorListSelector(store.getState()).flatMap(({ data }) => data.map((row) => row.userId));
  store.dispatch(operateFavoriteRequested(Operator.Add, 11, 2));
  await settle();
  expect(calls.at(-1)?.body).toEqual({ target_user_id: '11', target_folder_id: '2' });
  expect([idsIn(1), came()]).toEqual([
    [11, 12],
    [11, 30],
  ]);
  store.dispatch(operateFavoriteRequested(Operator.Remove, 11));
  await settle();
  expect(calls.at(-1)?.body).toEqual({ target_user_id: '11' });
  expect([idsIn(1), came()]).toEqual([[12], [30]]);
  expect(store.getState().favorite).toEqual({ completion: { targetUserId: 11, operator: Operator.Remove } });
});

it('a folder that can’t be deleted shows what the service holds now', async () => {
  const refusal = { status: 422, body: { result: false, message: 'A field is empty', error_code: 1 } };
  const { store, settle } = open({ 'POST /v1/users/favorite_folders/delete': refusal });
  store.dispatch(folder.removeFavoriteFolderRequest(1));
  await settle();
  expect(favoriteFoldersSelector(store.getState())).toEqual([expect.objectContaining({ id: 1 })]);
  expect(showAlert).toHaveBeenLastCalledWith(undefined, 'A field is empty');
});

it('a new folder is there for whoever asked for it, and a double press makes one', async () => {
  const create = 'POST /v1/users/favorite_folders/create';
  const { store, settle, callsTo } = open({
    [create]: { body: { content: { id: 5, name: 'Five' } } },
    'GET /v1/users/favorite_folders': { body: { contents: [{ id: 5, name: 'Five' }] } },
  });
  const created = jest.fn();
  store.dispatch(folder.createFavoriteFolderRequest('Five', created));
  store.dispatch(folder.createFavoriteFolderRequest('Five', created));
  await settle();
  expect(callsTo(create)).toHaveLength(1);
  expect(created.mock.calls).toEqual([[5]]);
  const folders = favoriteFoldersSelector(store.getState());
  expect(currentFavoriteFolder(folders, 5)?.name).toBe('Five');
  expect(currentFavoriteFolder([{ id: 0, name: 'None' }], 0)).toBeUndefined();
  expect(store.getState().favoriteFolder.createFolderCompletion).toBe(true);
});

it('deletes each of two folders, though the first is still under way', async () => {
  const remove = 'POST /v1/users/favorite_folders/delete';
  const { store, settle, callsTo } = open({ [remove]: new Promise(() => {}) });
  for (const id of [1, 2, 2]) store.dispatch(folder.removeFavoriteFolderRequest(id));
  await settle();
  expect(callsTo(remove).map(({ body }) => body)).toEqual([
    { target_folder_id: '1' },
    { target_folder_id: '2' },
  ]);
});

describe('visitors', () => {
  const route = 'GET /v3/users/visitors';
  const day = (visit_date: string, ...ids: number[]) => ({
    visit_date,
    profiles: ids.map((id) => member(id)),
  });
  const ids = (from: number, count: number) => Array.from({ length: count }, (_, index) => from + index);

  it('stand under the local day of their visit, one heading for a day on two pages', async () => {
    const pages = [
      [day('2026-12-21', ...ids(1, 15)), day('2026-12-20', ...ids(16, 5))],
      [day('2026-12-20', 21)],
    ];
    const { store, settle } = open({
      [route]: ({ query }) => ({ body: { visitors: pages[Number(query.page) - 1] } }),
    });
    store.dispatch(visitors.fetchVisitorListRequested());
    await settle();
    expect(store.getState().visitors.isFinishedPaging).toBe(false);
    store.dispatch(visitors.fetchVisitorListRequested());
    await settle();
    const days = visitorListSelector(store.getState());
    expect(days.map(({ visitDate, data }) => [visitDate, data.length])).toEqual([
      ['12/21(Mon)', 15],
      ['12/20(Sun)', 6],
    ]);
  });

  it('a refresh keeps them until its first page takes the place of all', async () => {
    let visitorsNow = [day('2026-12-21', ...ids(1, 20))];
    const { store, settle } = open({ [route]: () => ({ body: { visitors: visitorsNow } }) });
    const count = () => visitorListSelector(store.getState()).flatMap(({ data }) => data).length;
    store.dispatch(visitors.fetchVisitorListRequested());
    await settle();
    visitorsNow = [day('2026-12-22', 30)];
    store.dispatch(visitors.refreshVisitorList());
    expect(count()).toBe(20);
    await settle();
    expect(count()).toBe(1);
  });
});
