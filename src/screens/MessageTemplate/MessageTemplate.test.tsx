import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { MessageTemplateSaga } from '@/features/messageTemplate/saga';
import { showAlert } from '@/platform/alert/alert';
import type { ScreenProps } from '@/routes/params';
import { testStore, type Call } from '@/store/testStore';

import { MessageTemplate } from './MessageTemplate';
import { afterTurning, listToSave, slideOf } from './slides';

jest.mock('@/components/Toast/Toast', () => jest.requireActual('@/testing/lastingToast'));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const template = (id: number, isAutoApplied = false) => ({
  id,
  title: `Title ${id}`,
  body: `Body ${id}`,
  isAutoApplied,
});
const held = [template(7, true), template(8)];

it('sends the whole list, with a new template at its end and one marked at most', () => {
  const texts = { 4: { title: 'New', body: 'Hello' }, 0: { title: 'Not saved yet' } };
  expect(listToSave(held, { texts }, 4)).toEqual([
    ...held,
    { id: null, title: 'New', body: 'Hello', isAutoApplied: false },
  ]);
  const turned = { texts, turned: { slide: 1, isOn: true } };
  expect(listToSave(held, turned, 1)).toEqual([template(7), template(8, true)]);
  const left = afterTurning(held, { texts, turned: { slide: 3, isOn: true } });
  expect([0, 1, 3].map((slide) => slideOf(held, left, slide).isAutoApplied)).toEqual([false, false, false]);
});

const list = '/v1/users/message_templates';
const sentTo = ({ body }: Call) => JSON.parse((body as { templates: string }).templates) as object[];

/** A service that keeps what it is sent, whether or not its answer arrives. */
async function open(answer: {
  saved: object | Promise<object>;
  defaultMessage?: object;
  isDown?: boolean;
  isLost?: boolean;
}) {
  let templates: object[] = [];
  const service = testStore([MessageTemplateSaga], {
    [`GET ${list}`]: () =>
      answer.isDown ? { status: 503, body: '' } : { body: { result: true, templates } },
    [`POST ${list}`]: async (call) => {
      const body = await answer.saved;
      if (answer.isLost) return { body };
      templates = sentTo(call).map((one, index) => ({ ...one, id: index + 1 }));
      return { body };
    },
    'POST /v1/users/update_default_message': () => ({ body: answer.defaultMessage ?? { result: true } }),
  });
  service.store.dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  const route = { params: { type: 'edit' } } as ScreenProps<'MessageTemplate'>['route'];
  const visit = async () => {
    await render(
      <Provider store={service.store}>
        <MessageTemplate route={route} />
      </Provider>,
    );
    await act(service.settle);
  };
  await visit();
  await fireEvent.changeText(screen.getByTestId('MessageTemplateInput'), 'Hi');
  await fireEvent.changeText(screen.getByTestId('MessageTemplateContent'), 'Hello @@');
  const save = async () => {
    await fireEvent.press(screen.getByTestId('SaveButton'));
    await act(service.settle);
  };
  return { ...service, save, visit };
}

it('saves the template in sight, also before its page rests', async () => {
  const { save, callsTo } = await open({ saved: { result: true } });
  await fireEvent.scroll(screen.getByTestId('MessageTemplateInput'), {
    nativeEvent: { contentOffset: { x: 0.6 * Dimensions.get('window').width, y: 0 } },
  });
  await save();
  expect(callsTo(`POST ${list}`)).toHaveLength(0);
});

it('says that a template is saved once both its text and the default message are', async () => {
  const answer = { saved: { result: true }, defaultMessage: { result: false, message: 'Not now' } };
  const { save, callsTo } = await open(answer);
  await save();
  expect(showAlert).toHaveBeenCalledWith(undefined, 'Not now');
  expect(screen.queryByText('Saved')).toBeNull();
  expect(screen.getByDisplayValue('Hello @@')).toBeTruthy();
  expect(callsTo(`POST ${list}`)).toEqual([]);

  answer.defaultMessage = { result: true } as never;
  await save();
  expect(screen.getByText('Saved')).toBeTruthy();
  expect(sentTo(callsTo(`POST ${list}`)[0]!)).toEqual([
    { id: null, title: 'Hi', body: 'Hello @@', is_auto_applied: false },
  ]);
  // While the toast shows, a second press would save it twice, for good.
  await save();
  expect(callsTo(`POST ${list}`)).toHaveLength(1);
});

it('looks at what the service holds when its answer can’t be read', async () => {
  const { save } = await open({ saved: {} });
  await save();
  expect(screen.getByText('Saved')).toBeTruthy();
});

it('doesn’t take a switch for saved that never arrived', async () => {
  const answer = { saved: { result: true } as object, isLost: false };
  const { save, visit } = await open(answer);
  await save();
  await screen.unmount();
  await visit();
  Object.assign(answer, { saved: {}, isLost: true });
  await fireEvent(screen.getByTestId('ToggleSwitch'), 'valueChange', true);
  await save();
  expect(screen.queryByText('Saved')).toBeNull();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('begins only with a list that was read after the last save', async () => {
  const answer = { saved: { result: true }, isDown: false };
  const { save, visit } = await open(answer);
  answer.isDown = true;
  await save();
  expect(screen.getByText('Saved')).toBeTruthy();
  await screen.unmount();
  await visit();
  expect(screen.queryByTestId('MessageTemplateContent')).toBeNull();
  answer.isDown = false;
  await fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(screen.getByDisplayValue('Hello @@')).toBeTruthy());
});

it('sends no template again that had arrived unseen', async () => {
  const answer = { saved: {}, isDown: false };
  const { save, callsTo } = await open(answer);
  answer.isDown = true;
  await save();
  expect(screen.queryByText('Saved')).toBeNull();
  answer.isDown = false;
  await save();
  expect(screen.getByText('Saved')).toBeTruthy();
  expect(callsTo(`POST ${list}`)).toHaveLength(1);
});

it('holds what was saved after its editor had closed, so that the next save keeps it', async () => {
  let arrive = (_: object) => {};
  const saved = new Promise<object>((resolve) => (arrive = resolve));
  const { save, visit, settle } = await open({ saved });
  await save();
  await screen.unmount();
  await visit();
  expect(screen.getByTestId('DarkIndicator')).toBeTruthy();
  await screen.unmount();
  arrive({ result: true });
  await settle();
  await visit();
  expect(screen.getByDisplayValue('Hello @@')).toBeTruthy();
  expect(screen.queryByText('Saved')).toBeNull();
});
