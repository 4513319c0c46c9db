/*
 * Plays the phone's part for the background service and records each start and stop in
 * `mockPhone.asked`, in order. The service begins only when a test says so, which shows how
 * `keepRunning` queues one notice behind another. Which tests exist depends on the platform that
 * the run is for.
 */
import { PermissionsAndroid, Platform } from 'react-native';

import { keepRunning } from './keepRunning';

/** The phone's side: what it was asked, and the service that it has not begun yet. */
const mockPhone = {
  asked: [] as string[],
  begin: undefined as (() => unknown) | undefined,
  state: 'active',
  tell: (_: string) => {},
  hasMicrophone: true,
  refuses: false,
};
jest.mock('react-native-background-actions', () => ({
  __esModule: true,
  default: {
    start: async (task: () => unknown, { taskTitle }: { taskTitle: string }) => {
      mockPhone.asked.push(taskTitle);
      if (mockPhone.refuses) throw new Error('not from the background');
      // Kept rather than run: a started service has not begun until `begin` calls this.
      mockPhone.begin = task;
    },
    stop: async () => void mockPhone.asked.push('stop'),
  },
}));
jest.mock('../appState/appState', () => ({
  currentAppState: () => mockPhone.state,
  onAppStateChange: (listener: (state: string) => void) => {
    mockPhone.tell = listener;
    return () => undefined;
  },
}));

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
const hold = async (title: string) => {
  const end = keepRunning({ title, text: '', color: '#000000' });
  await settle();
  return end;
};
/**
 * Runs the task kept last, then gives the queue time to go on to its next step.
 */
const begin = () => (mockPhone.begin?.(), settle());

beforeEach(() => {
  Object.assign(mockPhone, { asked: [], state: 'active', hasMicrophone: true, refuses: false });
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async () => mockPhone.hasMicrophone);
});

if (Platform.OS === 'android') {
  it('stops no service before it has begun, and begins none beside another', async () => {
    const endFirst = await hold('first');
    endFirst();
    const endSecond = await hold('second');
    // The first has been ended but has not begun, so its stop is still due and the second waits
    // behind it.
    expect(mockPhone.asked).toEqual(['first']);
    await begin();
    // Once begun, the first finds its end already called, stops at once and makes room for the
    // second.
    expect(mockPhone.asked).toEqual(['first', 'stop', 'second']);
    await begin();
    endSecond();
    await settle();
    expect(mockPhone.asked).toEqual(['first', 'stop', 'second', 'stop']);
  });

  it('begins in front only, with the microphone’s permission, and outlives a refusal', async () => {
    mockPhone.hasMicrophone = false;
    // Without the permission `start` is never reached, so this title is missing from the list
    // below.
    (await hold('unheard'))();
    mockPhone.hasMicrophone = true;
    mockPhone.refuses = true;
    // The title is noted before the mock throws. The queue swallows the refusal, or nothing after
    // it would ever start.
    (await hold('refused'))();
    mockPhone.refuses = false;
    mockPhone.state = 'background';
    const endMissed = await hold('over before the return');
    // Ended while waiting for the front. `isOver` is looked at only after that wait, so this one
    // returns without a start and `next` follows.
    endMissed();
    const end = await hold('next');
    expect(mockPhone.asked).toEqual(['refused']);
    mockPhone.state = 'active';
    mockPhone.tell('active');
    await settle();
    expect(mockPhone.asked).toEqual(['refused', 'next']);
    // Lets the last service begin and stop, so that neither its timer nor its place in the queue
    // outlasts the test.
    await begin();
    end();
    await settle();
  });
} else {
  it('leaves iPhones alone, which have no such service', async () => {
    (await hold('call'))();
    await settle();
    expect(mockPhone.asked).toEqual([]);
  });
}
