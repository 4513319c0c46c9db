import { phone, plans, run, type Slices } from './testPersistor';

describe('a long field that is kept in two halves', () => {
  const places = ['list', 'list/rest'];
  type Cut = Slices['list'];
  beforeEach(() => {
    plans.list = {
      apart: { rows: 'list' },
      memoryOnly: ['loading'],
      halves: {
        cut: ({ rows }: Cut) =>
          rows.length > 2 ? { first: [...rows.slice(0, 2), 0], rest: rows.slice(2) } : undefined,
        needsRest: () => false,
        complete: (first: unknown, rest: unknown) => {
          const rows = first as number[];
          if (rows.at(-1) !== 0) return rows;
          return rest ? [...rows.slice(0, -1), ...(rest as number[])] : [];
        },
      },
    };
  });

  async function keptRows() {
    const device = phone();
    const { store, persistor } = await run(device);
    store.dispatch({ type: 'rows', rows: [1, 2, 3, 4] });
    await persistor.flush();
    return device;
  }
  const rowsOf = ({ store }: Awaited<ReturnType<typeof run>>) => store.getState().list.rows;

  it('shows the first at once and the other when it is asked to, without writing either again', async () => {
    const device = await keptRows();
    const again = await run(device);
    expect(rowsOf(again)).toEqual([1, 2, 0]);
    device.writes.length = 0;
    await again.persistor.complete();
    expect(rowsOf(again)).toEqual([1, 2, 3, 4]);
    await again.persistor.flush();
    expect(device.writes).toEqual([]);
  });

  it('starts afresh when the halves are of different times', async () => {
    const device = await keptRows();
    device.plain.set('list/rest', (await keptRows()).plain.get('list/rest')!);
    const again = await run(device);
    await again.persistor.complete();
    expect(rowsOf(again)).toEqual([]);
  });

  it('leaves what has come meanwhile alone, and nothing behind when it is short again', async () => {
    const device = await keptRows();
    const again = await run(device);
    again.store.dispatch({ type: 'rows', rows: [5] });
    await again.persistor.complete();
    expect(rowsOf(again)).toEqual([5]);
    await again.persistor.flush();
    expect(places.map((key) => device.plain.has(key))).toEqual([true, false]);
  });
});
