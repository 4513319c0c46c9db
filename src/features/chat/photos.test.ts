/** Of two photos without an answer, each is sent until it is there, and none is paid for twice. */
import { showAlert } from '@/platform/alert/alert';
import type { Call } from '@/store/testStore';
import {
  button,
  inRoom,
  later,
  me,
  message,
  page,
  pages,
  partner,
  posts,
  room,
  silence,
  stored,
} from '@/testing/chatRoom';

import { postChatMessageRequested } from './actions';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));

const address = (id: number) => `https://quorel.example/${id}.jpg`;
const rowsOf = (ids: readonly number[]) =>
  page([...ids.toReversed().map((id) => message(id, address(id), me, 'photo')), message(10, 'Hi')]);
const tryAgain = (question: number) =>
  jest
    .mocked(showAlert)
    .mock.calls[question]?.[2]?.find(({ text }) => text === button('Retry'))
    ?.onPress?.();

/** The first photo has got no answer, and the room doesn't show it yet; the second one is on its way. */
async function sendTwo() {
  const answer = later();
  const sent: unknown[] = [];
  const service = { rows: rowsOf([]) };
  const test = await inRoom({
    [pages]: () => service.rows,
    [posts]: ({ body }: Call) => {
      const { image } = body as { image: string };
      sent.push(image);
      if (image === 'data:second' && !sent.slice(0, -1).includes(image)) return answer.answer;
      return sent.length > 2 ? stored(13, address(13)) : silence;
    },
  });
  for (const image of ['data:first', 'data:second']) {
    const photo = { messageType: 'photo', roomId: room, targetUserId: partner, image } as const;
    test.store.dispatch(postChatMessageRequested(photo));
  }
  await test.settle();
  return { ...test, answer, sent, service };
}

it.each([
  ['comes before the second one is answered', [11], [11, 12], 1],
  ['comes after the second one, which the room shows first', [12], [12, 14], 1],
  ['comes after the second one was answered', [], [12, 14], 1],
  ['never comes', [12], [12], 2],
])('sends the first one anew only where it is missing: it %s', async (_, meanwhile, atLast, times) => {
  const { answer, sent, service, settle, shown, refresh } = await sendTwo();
  service.rows = rowsOf(meanwhile);
  refresh();
  await settle();
  answer.arrive(stored(12, address(12)));
  await settle();
  service.rows = rowsOf(atLast);
  tryAgain(0);
  await settle();
  expect(sent.filter((image) => image === 'data:first')).toHaveLength(times);
  expect(new Set(shown()).size).toBe(shown().length);
  expect(shown()).toHaveLength(3);
});

it('loses none where the first one comes late, and the second one never', async () => {
  const { answer, sent, service, settle } = await sendTwo();
  answer.arrive(silence);
  await settle();
  service.rows = rowsOf([11]);
  tryAgain(1);
  await settle();
  tryAgain(0);
  await settle();
  expect(sent).toEqual(['data:first', 'data:second', 'data:second']);
});
