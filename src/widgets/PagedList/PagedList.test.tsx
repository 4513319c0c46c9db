import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Text } from '@/components/Text/Text';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { testStore } from '@/store/testStore';
import type { Paging } from '@/workflow/pages';

import { SectionedList } from './SectionedList';

jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));

interface Visitor {
  name: string;
  hiddenAges?: number[];
}
const hidden = { hiddenAges: [40] };
const day = (date: string, ...data: Visitor[]) => ({ date, data });
const renderRow = ({ name }: Visitor) => <Text>{name}</Text>;

async function show(first: ReturnType<typeof day>[], paging: Partial<Paging>) {
  const { store } = testStore([]);
  store.dispatch(fetchMyProfileSuccess({ age: 40 } as MyProfile));
  const onNextPage = jest.fn();
  const list = (sections: ReturnType<typeof day>[], now: Partial<Paging>) => (
    <Provider store={store}>
      <SectionedList
        sections={sections}
        heading="date"
        paging={now}
        onNextPage={onNextPage}
        hiddenAges={({ hiddenAges }) => hiddenAges}
        renderRow={renderRow}
        keyOf={({ name }) => name}
        empty={{ title: 'Nobody came' }}
      />
    </Provider>
  );
  const view = await render(list(first, paging));
  return {
    onNextPage,
    becomes: (...now: Parameters<typeof list>) => view.rerender(list(...now)),
    reachEnd: () => fireEvent(screen.getByTestId('list'), 'endReached'),
  };
}

const texts = () => screen.queryAllByText(/./).map((text) => text.props.children as string);
const last = { isFinishedPaging: true };

it('shows visitors under their day, without days of which nobody wants to be seen', async () => {
  await show(
    [day('Mon', { name: 'Aoi' }, { name: 'Rin', ...hidden }), day('Sun', { name: 'Yui', ...hidden })],
    last,
  );
  expect(texts()).toEqual(['Mon', 'Aoi']);
});

it('says that nobody came once all has arrived, and not while more may come', async () => {
  const { becomes } = await show([], { requesting: true });
  expect(texts()).toEqual([]);
  await becomes([day('Mon', { name: 'Yui', ...hidden })], last);
  expect(texts()).toEqual(['Nobody came']);
});

it('asks on when a page brings nobody to show, until one fails', async () => {
  const many = Array.from({ length: 12 }, (_, index) => ({ name: `${index}` }));
  const { becomes, onNextPage, reachEnd } = await show([day('Mon', ...many)], {});
  await reachEnd();
  await reachEnd();
  expect(onNextPage).toHaveBeenCalledTimes(1);
  const more = [day('Mon', ...many), day('Sun', { name: 'Yui', ...hidden })];
  await becomes([day('Mon', ...many)], { requesting: true });
  await becomes(more, {});
  expect(onNextPage).toHaveBeenCalledTimes(2);
  await becomes(more, { requesting: true });
  await becomes(more, { failed: true });
  expect(onNextPage).toHaveBeenCalledTimes(2);
  await act(() => fireEvent.press(screen.getByRole('button', { name: /couldn’t be loaded/ })));
  expect(onNextPage).toHaveBeenCalledTimes(3);
});

it('offers to try again when nothing could be loaded', async () => {
  const { onNextPage } = await show([], { failed: true });
  await fireEvent.press(screen.getByText('Try again'));
  expect(onNextPage).toHaveBeenCalledTimes(1);
});
