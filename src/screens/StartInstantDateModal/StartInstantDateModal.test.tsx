import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { operateBlockSucceeded } from '@/features/block/actions';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import {
  addStartInstantDate,
  applyInstantDateFailed,
  applyInstantDateSucceeded,
  fetchAssociationUserIdsSucceeded,
  fetchInstantDateSettingSucceeded,
  fetchInstantDatesSucceeded,
  setInstantDateMessage,
} from '@/features/meetUp/offers/actions';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { instantDate } from '@/testing/instantDates';

import { StartInstantDateModal } from './StartInstantDateModal';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/realtime/useRoom', () => ({ useRoom: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  NavigationContext: require('react').createContext(undefined),
  useIsFocused: jest.fn(() => true),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const passTime = (ms = 1000) => act(async () => jest.advanceTimersByTime(ms));

async function woman(...ids: number[]) {
  const { store, actionTypes } = testStore([]);
  store.dispatch(fetchMyProfileSuccess({ userId: 12, gender: Gender.Woman, age: 29 } as MyProfile));
  store.dispatch(fetchAssociationUserIdsSucceeded({ blockUserIds: [], matchUserIds: [] }));
  store.dispatch(
    fetchInstantDateSettingSucceeded({ id: 12, enabled: true, hideMatched: false, prefectureId: 13 }),
  );
  for (const id of ids) store.dispatch(addStartInstantDate(instantDate(id)));
  const view = () => (
    <Provider store={store}>
      <StartInstantDateModal />
    </Provider>
  );
  const { rerender } = await render(view());
  await passTime();
  /** Whether her tabs are in front. */
  const focus = async (isFocused: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    await rerender(view());
    await passTime();
  };
  const happens = async (...actions: Parameters<typeof store.dispatch>[0][]) => {
    await act(async () => actions.forEach((action) => store.dispatch(action)));
    await passTime();
  };
  return { happens, actionTypes, focus };
}

const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await passTime();
};
/** Also while the form lies over it. */
const offered = () => screen.queryByText(/^Ren \d/, { includeHiddenElements: true })?.props.children;
const typed = () => screen.getByTestId('InstantDateMessage').props.value;
const message = 'I am near you, shall we eat?';

async function answer() {
  await press('Send message');
  await fireEvent.changeText(screen.getByTestId('InstantDateMessage'), message);
  await press('Send');
}

it('asks for the offers and all that they depend on as soon as it is there', async () => {
  const { actionTypes } = await woman();
  expect(actionTypes()).toEqual(
    expect.arrayContaining(['FetchInstantDatesRequested', 'FetchInstantDatePrefectures']),
  );
});

it('shows one after another: the next once the last was skipped, has ended or is of somebody blocked', async () => {
  const { happens } = await woman(1, 2, 3, 4);
  expect(offered()).toMatch('Ren 1');
  await press('Skip');
  expect(offered()).toMatch('Ren 1');
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.at(-1)?.onPress?.());
  expect(offered()).toMatch('Ren 2');
  // The second tap of a double one was meant for the first.
  await press('Send message');
  expect(screen.queryByTestId('InstantDateMessage')).toBeNull();
  await happens(operateBlockSucceeded('Block', 20));
  expect(offered()).toMatch('Ren 3');
  // A list in another order doesn't put another man before her.
  await happens(fetchInstantDatesSucceeded([instantDate(4), instantDate(3)]));
  expect(offered()).toMatch('Ren 3');
  await passTime(11 * 60_000);
  expect(offered()).toBeUndefined();
});

it('goes on to the chat once her answer has arrived, and to the next offer after it', async () => {
  const { happens } = await woman(1, 2);
  await answer();
  expect(offered()).toMatch('Ren 1');
  await happens(applyInstantDateSucceeded({ id: 1, userId: 10, message }));
  await passTime(2000);
  expect(navigateTo).toHaveBeenLastCalledWith(
    'Chat',
    expect.objectContaining({ roomId: '10+12', userId: 10 }),
  );
  await passTime();
  expect(offered()).toMatch('Ren 2');
  await press('Send message');
  expect(typed()).toBe('');
});

it('neither wipes the words for one man nor opens his chat for the answer to another', async () => {
  const { happens } = await woman(1, 2);
  await answer();
  await press('Cancel');
  expect(offered()).toMatch('Ren 2');
  await press('Send message');
  await fireEvent.changeText(screen.getByTestId('InstantDateMessage'), `${message} Now?`);
  await happens(applyInstantDateSucceeded({ id: 1, userId: 10, message }));
  await passTime(3000);
  expect(typed()).toBe(`${message} Now?`);
  expect(navigateTo).not.toHaveBeenCalled();
});

it('covers no other screen, such as her templates, and has her answer again after it', async () => {
  const { happens, focus } = await woman(1);
  await press('Send message');
  await focus(false);
  expect(offered()).toBeUndefined();
  // Another offer that comes meanwhile isn't the one that she answers.
  await happens(fetchInstantDatesSucceeded([instantDate(2)]), setInstantDateMessage(message));
  await focus(true);
  expect(typed()).toBe(message);
  expect(offered()).toMatch('Ren 1');
});

it('puts the poster’s name into her template, and the next one’s also where she has changed the rest', async () => {
  const { focus, happens } = await woman(1, 2, 3);
  const chooseTemplate = async () => {
    await focus(false);
    await happens(setInstantDateMessage('Hi @@, or ＠＠!'));
    await focus(true);
  };
  await press('Send message');
  await chooseTemplate();
  expect(typed()).toBe('Hi Ren 1, or Ren 1!');
  await press('Cancel');
  await happens(operateBlockSucceeded('Block', 10));
  await press('Send message');
  expect(typed()).toBe('Hi Ren 2, or Ren 2!');
  await fireEvent.changeText(screen.getByTestId('InstantDateMessage'), 'Hi Ren 2, shall we eat?');
  await press('Cancel');
  await happens(operateBlockSucceeded('Block', 20));
  await press('Send message');
  expect(typed()).toBe('Hi Ren 3, shall we eat?');
});

it.each(['closed the form', 'gone elsewhere'])(
  'never greets the next one by the name of whom no answer has reached, for who has %s meanwhile',
  async (way) => {
    const { focus, happens } = await woman(1, 2);
    await happens(setInstantDateMessage('Hi @@, shall we eat?'));
    await press('Send message');
    await press('Send');
    if (way === 'gone elsewhere') await focus(false);
    else await press('Cancel');
    await happens(applyInstantDateFailed(1));
    if (way === 'gone elsewhere') {
      await focus(true);
      await press('Cancel');
    }
    await press('Send message');
    expect(typed()).toBe('Hi Ren 2, shall we eat?');
  },
);

it('keeps the form as it is when the answer fails, and closes it when the offer ends', async () => {
  const { happens } = await woman(1);
  await answer();
  await happens(applyInstantDateFailed(1));
  expect(typed()).toBe(message);
  await passTime(11 * 60_000);
  expect(showAlert).toHaveBeenLastCalledWith(undefined, expect.stringContaining('ended'), expect.anything());
  expect(screen.queryByTestId('InstantDateMessage')).toBeNull();
});
