import type { UnknownAction } from 'redux';

import * as age from '@/features/ageCertification/actions';
import { RequestSaga as AgeStatusSaga, UploadSaga as AgeUploadSaga } from '@/features/ageCertification/saga';
import * as income from '@/features/incomeCertification/actions';
import {
  RequestSaga as IncomeStatusSaga,
  UploadSaga as IncomeUploadSaga,
} from '@/features/incomeCertification/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import * as self from '@/features/selfCertification/actions';
import type { SelfCertificationInformation } from '@/features/selfCertification/records';
import { RequestSaga as SelfSaga } from '@/features/selfCertification/saga';
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const photo = 'data:image/jpeg;base64,AB+/=';
const information: SelfCertificationInformation = {
  name: '山田 葵',
  birthday: '1996-02-29',
  address: '東京都',
  document_type: '0',
  document_image_front: photo,
  document_image_self: photo,
};

interface Kind {
  path: string;
  field: string;
  slice: 'ageCertification' | 'selfCertification' | 'incomeCertification';
  ask: () => UnknownAction;
  send: (successCallback?: () => void) => UnknownAction;
  body: object;
}

const kinds: [string, Kind][] = [
  [
    'age',
    {
      path: '/v1/users/age_certification',
      field: 'age_certified_status',
      slice: 'ageCertification',
      ask: age.statusRequested,
      send: (done) => age.uploadRequested(photo, 6, done),
      body: { document_image: photo, document_type: '6' },
    },
  ],
  [
    'identity',
    {
      path: '/v1/users/self_certification',
      field: 'self_certified_status',
      slice: 'selfCertification',
      ask: self.selfCertStatusRequested,
      send: (done) => self.uploadRequested(information, done),
      body: { ...information, document_image_back: '' },
    },
  ],
  [
    'income',
    {
      path: '/v2/users/income_certification',
      field: 'income_certified_status',
      slice: 'incomeCertification',
      ask: income.statusRequested,
      send: (done) => income.uploadRequested(photo, done),
      body: { document_image: photo },
    },
  ],
];

function signedIn(replies: Replies) {
  const test = testStore(
    [ErrorInterceptorSaga, AgeStatusSaga, AgeUploadSaga, SelfSaga, IncomeStatusSaga, IncomeUploadSaga],
    replies,
  );
  test.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  return test;
}

beforeEach(() => jest.mocked(showAlert).mockClear());

describe.each(kinds)('the proof of %s', (_, { path, field, slice, ask, send, body }) => {
  const status = (value: string) => ({ body: { result: true, [field]: value } });

  it('is sent once, and counts as under review before the screen goes on', async () => {
    const { store, callsTo, settle } = signedIn({
      [`GET ${path}`]: status('rejected'),
      [`POST ${path}`]: { status: 201, body: { result: true } },
    });
    store.dispatch(ask());
    await settle();
    expect(store.getState()[slice].status).toBe('rejected');
    const seen: unknown[] = [];
    store.dispatch(send(() => seen.push(store.getState()[slice])));
    store.dispatch(send());
    await settle();
    expect(seen).toEqual([expect.objectContaining({ status: 'pending', requesting: false })]);
    expect(callsTo(`POST ${path}`).map((call) => call.body)).toEqual([body]);
  });

  it.each([
    ['lost, though the documents arrived', 504, 'pending', true],
    ['lost, though they were accepted by then', 504, 'accepted', true],
    ['lost, and so are the documents', 504, 'blanked', false],
    ['no proper one', 200, 'blanked', false],
  ])('is not sent again when the answer is %s', async (_case, code, found, hasArrived) => {
    const { store, callsTo, settle } = signedIn({
      [`GET ${path}`]: status(found),
      [`POST ${path}`]: { status: code, body: { result: true } },
    });
    const done = jest.fn();
    const complaints = jest.spyOn(console, 'warn').mockImplementation(() => {});
    store.dispatch(send(done));
    await settle();
    expect(done).toHaveBeenCalledTimes(hasArrived ? 1 : 0);
    expect(showAlert).toHaveBeenCalledTimes(hasArrived ? 0 : 1);
    expect(store.getState()[slice]).toMatchObject({
      status: hasArrived ? 'pending' : null,
      requesting: false,
    });
    expect(callsTo(`POST ${path}`)).toHaveLength(1);
    complaints.mockRestore();
  });

  it('tells why it was refused', async () => {
    const { store, settle } = signedIn({
      [`POST ${path}`]: { status: 201, body: { result: false, message: 'Too dark' } },
    });
    store.dispatch(send());
    await settle();
    expect(showAlert).toHaveBeenCalledWith(undefined, 'Too dark');
    expect(store.getState()[slice].requesting).toBe(false);
  });

  it('is not asked for again by a status from before it arrived', async () => {
    let answer = (_: unknown) => {};
    const answers = [new Promise((resolve) => (answer = resolve)), status('pending')];
    const { store, settle } = signedIn({
      [`GET ${path}`]: () => answers.shift() as never,
      [`POST ${path}`]: { status: 201, body: { result: true } },
    });
    store.dispatch(ask());
    store.dispatch(send());
    await settle();
    answer(status('blanked'));
    await settle();
    expect(store.getState()[slice].status).toBe('pending');
  });

  it('is still on its way when its status arrives or can’t be had', async () => {
    const answers = [status('blanked'), { status: 500, body: {} }];
    const { store, settle } = signedIn({
      [`GET ${path}`]: () => answers.shift()!,
      [`POST ${path}`]: new Promise(() => {}),
    });
    store.dispatch(send());
    store.dispatch(ask());
    await settle();
    expect(store.getState()[slice]).toMatchObject({ requesting: true, status: 'blanked' });
    store.dispatch(ask());
    await settle();
    expect(store.getState()[slice]).toMatchObject({ requesting: true, status: null, statusFailed: true });
  });
});
