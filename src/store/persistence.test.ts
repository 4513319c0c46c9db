import type { OtherWindows } from '@/platform/otherWindows/contract';

import { initial, phone, plans, run } from './testPersistor';

it('brings a login back, keeps its token out of the plain storage and forgets it with a reset', async () => {
  const device = phone();
  const first = await run(device);
  first.store.dispatch({ type: 'signedIn', token: 'secret', name: 'Aoi' });
  await first.persistor.flush();
  expect([...device.plain.values()].join()).not.toContain('secret');

  const second = await run(device);
  expect(second.store.getState().login).toEqual({ token: 'secret', name: 'Aoi' });

  second.store.dispatch({ type: 'reset' });
  await second.persistor.flush();
  expect(device.secure.size).toBe(0);
  expect((await run(device)).store.getState()).toEqual(initial);
});

it('survives a reset that a new login follows at once', async () => {
  const device = phone();
  const { store, persistor } = await run(device);
  store.dispatch({ type: 'signedIn', token: 'old', name: 'Aoi' });
  store.dispatch({ type: 'reset' });
  store.dispatch({ type: 'signedIn', token: 'new', name: 'Ren' });
  await persistor.flush();
  expect((await run(device)).store.getState().login).toEqual({ token: 'new', name: 'Ren' });
});

it.each([
  ['fails', () => Promise.reject(new Error('broken'))],
  ['never ends', () => new Promise<never>(() => {})],
])('leaves what is stored alone when reading %s', async (_, read) => {
  const device = phone();
  const before = await run(device);
  before.store.dispatch({ type: 'signedIn', token: 'secret', name: 'Aoi' });
  await before.persistor.flush();

  device.trouble.read = read;
  const troubled = await run(device);
  expect(troubled.store.getState()).toEqual(initial);
  troubled.store.dispatch({ type: 'rows', rows: [1] });
  troubled.leave();
  await troubled.persistor.flush();
  expect(troubled.errors).not.toHaveLength(0);

  device.trouble.read = undefined;
  expect((await run(device)).store.getState().login).toEqual({ token: 'secret', name: 'Aoi' });
});

it.each(['storage', 'secrets'] as const)(
  'leaves nothing of a member whose %s couldn’t be read to the one who signs in then',
  async (broken) => {
    const device = phone();
    const before = await run(device);
    before.store.dispatch({ type: 'signedIn', token: 'old', name: 'Aoi' });
    before.store.dispatch({ type: 'rows', rows: [1] });
    await before.persistor.flush();

    const fail = async () => Promise.reject(new Error('broken'));
    const troubled = await run(
      broken === 'storage'
        ? { ...device, storage: { ...device.storage, getItem: fail } }
        : { ...device, secrets: { ...device.secrets, get: fail } },
    );
    expect(troubled.store.getState()).toEqual(initial);
    troubled.store.dispatch({ type: 'signedIn', token: 'new', name: 'Ren' });
    await troubled.persistor.flush();
    expect((await run(device)).store.getState()).toEqual({
      login: { token: 'new', name: 'Ren' },
      list: initial.list,
    });
  },
);

it('writes only slices that changed, and starts flags of a cut-off run afresh', async () => {
  const device = phone();
  const { store, persistor, leave } = await run(device);
  device.writes.length = 0;
  store.dispatch({ type: 'rows', rows: [1, 2] });
  leave();
  await persistor.flush();
  store.dispatch({ type: 'loading', loading: false });
  await persistor.flush();
  expect(device.writes).toEqual(['root/list']);
  expect((await run(device)).store.getState().list).toEqual({ rows: [1, 2], loading: false });
});

it('writes at once when the client is left, whatever is still being written', async () => {
  const device = phone();
  const { store, persistor, leave } = await run(device);
  const { setItem } = device.storage;
  device.storage.setItem = () => new Promise(() => {});
  store.dispatch({ type: 'rows', rows: [1] });
  void persistor.flush();
  await Promise.resolve();
  device.storage.setItem = setItem;
  store.dispatch({ type: 'rows', rows: [1, 2] });
  leave();
  expect((await run(device)).store.getState().list).toMatchObject({ rows: [1, 2] });
});

it('takes no login from secure storage that outlived an uninstall', async () => {
  const device = phone();
  device.secure.set('login.token', 'of an earlier owner');
  expect((await run(device)).store.getState()).toEqual(initial);
  expect(device.secure.size).toBe(0);
});

it('keeps fields with a snapshot of their own in step with their slice', async () => {
  const device = phone();
  plans.list = { memoryOnly: ['loading'], apart: { rows: 'rowsAlone' } };
  const { store, persistor } = await run(device);
  store.dispatch({ type: 'rows', rows: [3] });
  await persistor.flush();
  expect(device.plain.get('rowsAlone')).toBe('{"rows":[3]}');
  expect((await run(device)).store.getState().list.rows).toEqual([3]);
  store.dispatch({ type: 'reset' });
  await persistor.flush();
  expect((await run(device)).store.getState().list.rows).toEqual([]);
});

it.each(['that was', 'that couldn’t be'])('leaves nothing at a sign-out of a slice %s read', async (how) => {
  const device = phone();
  plans.list = { apart: { words: 'wordsAlone' }, secrets: ['code'] };
  const { store, persistor } = await run(device);
  store.dispatch({ type: 'signedIn', token: 'secret', name: 'Aoi' });
  store.dispatch({ type: 'words', words: 'hers' });
  await persistor.flush();
  device.secure.set('list.code', 'hers');

  const { get } = device.secrets;
  const getOthers = (key: string) => (key === 'list.code' ? Promise.reject(new Error('broken')) : get(key));
  const isRead = how === 'that was';
  const again = await run(isRead ? device : { ...device, secrets: { ...device.secrets, get: getOthers } });
  expect(again.store.getState()).toMatchObject({
    login: { name: 'Aoi' },
    list: isRead ? { words: 'hers' } : {},
  });
  again.store.dispatch({ type: 'reset' });
  await again.persistor.flush();
  expect(device.secure.size).toBe(0);
  expect((await run(device)).store.getState()).toEqual(initial);
});

it('brings the login back though another slice is beyond repair', async () => {
  const device = phone();
  const { store, persistor } = await run(device);
  store.dispatch({ type: 'signedIn', token: 'secret', name: 'Aoi' });
  store.dispatch({ type: 'rows', rows: [1] });
  await persistor.flush();
  plans.list = {
    restored: () => {
      throw new Error('Written by an older version');
    },
  };
  expect((await run(device)).store.getState()).toEqual({
    login: { token: 'secret', name: 'Aoi' },
    list: initial.list,
  });
});

it('keeps a member signed in though a registration can’t be read', async () => {
  const device = phone();
  plans.registration = { secrets: ['createToken'] };
  const { store, persistor } = await run(device);
  store.dispatch({ type: 'signedIn', token: 'secret', name: 'Aoi' });
  await persistor.flush();
  device.plain.set('root/registration', '{"step":');
  expect((await run(device)).store.getState().login).toEqual({ token: 'secret', name: 'Aoi' });
});

it.each([
  ['another version', { version: 2 }, '{"rows":[1]}', []],
  ['the same version', { version: 2 }, '{"@version":2,"rows":[1]}', [1]],
  ['a newer version', {}, '{"@version":2,"rows":[1]}', []],
  ['another shape', {}, '{"rows":{"1":true}}', []],
  ['fewer fields', {}, '{}', []],
])('takes a list that was written with %s as it should', async (_, plan, entry, rows) => {
  const device = phone();
  device.plain.set('root/installed', '1').set('root/list', entry);
  plans.list = plan;
  const { store, persistor } = await run(device);
  expect(store.getState().list).toEqual({ rows, loading: false });
  store.dispatch({ type: 'rows', rows: [2] });
  await persistor.flush();
  expect((await run(device)).store.getState().list.rows).toEqual([2]);
});

describe('two windows of one browser', () => {
  /** Each hears what the others tell, and counts how often it had to start anew. */
  function browser() {
    const windows: { hear?: (news: string) => void; starts: number }[] = [];
    return () => {
      const own: (typeof windows)[number] = { starts: 0 };
      windows.push(own);
      const channel: OtherWindows = {
        tell: (news) => windows.forEach((one) => one !== own && one.hear?.(news)),
        onNews: (listener) => void (own.hear = listener),
        startAnew: () => void (own.starts += 1),
      };
      return { own, channel };
    };
  }

  it('never mix two members', async () => {
    const device = phone();
    const open = browser();
    const [one, other] = [open(), open()];
    const first = await run(device, one.channel);
    first.store.dispatch({ type: 'signedIn', token: 'old', name: 'Aoi' });
    await first.persistor.flush();
    expect(other.own.starts).toBe(0);

    const second = await run(device, other.channel);
    first.store.dispatch({ type: 'rows', rows: [1] });
    await first.persistor.flush();
    second.store.dispatch({ type: 'reset' });
    second.store.dispatch({ type: 'signedIn', token: 'new', name: 'Ren' });
    first.store.dispatch({ type: 'rows', rows: [1, 2] });
    first.store.dispatch({ type: 'reset' });
    await Promise.all([first.persistor.flush(), second.persistor.flush()]);

    expect([one.own.starts, other.own.starts]).toEqual([2, 0]);
    expect((await run(device)).store.getState()).toEqual({
      login: { token: 'new', name: 'Ren' },
      list: initial.list,
    });
  });
});
