import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { UnknownAction } from 'redux';

import { sendBulkMessagesRequested } from '@/features/bulkMessage/actions';
import { fetchMyProfileSuccess, updateProfile } from '@/features/editProfile/actions';
import { parseMyProfileResponse } from '@/features/editProfile/api';
import { postInstantDateRequested, type InstantDateDraft } from '@/features/meetUp/instantDates/actions';
import { fetchMeetUpYourOwnPostReceived } from '@/features/meetUp/ownPost/actions';
import { postMeetUpRequested, type MeetUpPostParams } from '@/features/meetUpPost/actions';
import { fetchMemoSucceeded, saveMemoRequested } from '@/features/memo/actions';
import {
  fetchListMessageTemplateRequestSucceeded,
  insertMessageTemplateRequested,
} from '@/features/messageTemplate/actions';
import { fetchScheduleSucceeded } from '@/features/schedule/actions';
import { createScheduleRequested } from '@/features/schedulePost/actions';
import { uploadRequested } from '@/features/selfCertification/actions';
import type { SelfCertificationInformation } from '@/features/selfCertification/records';
import { submitViolation } from '@/features/violationSubmission/actions';
import { EditNickname } from '@/screens/EditUserProfile/texts/EditNickname';
import { InstantDatePost } from '@/screens/InstantDatePost/InstantDatePost';
import { MeetUpPost } from '@/screens/MeetUpPost/MeetUpPost';
import { Memo } from '@/screens/Memo/Memo';
import { MessageTemplate } from '@/screens/MessageTemplate/MessageTemplate';
import { Schedule } from '@/screens/Schedule/Schedule';
import { SelfCertificationSelect } from '@/screens/SelfCertification/SelfCertificationSelect';
import { SendBulkMessage } from '@/screens/SendBulkMessage/SendBulkMessage';
import { ViolationsSubmission } from '@/screens/Violations/ViolationsSubmission';
import { openForm } from '@/testing/openForm';
import { ownProfileReply } from '@/testing/ownProfile';

import type { DraftKey } from './actions';
import { draftOf } from './useKeepDraft';

jest.mock('@/components/List/List', () => jest.requireActual('@/testing/wholeList'));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/permissions/permissions', () => ({ permissions: {} }));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example' }),
}));

const type = (field: string | RegExp) => () => fireEvent.changeText(screen.getByLabelText(field), 'Mio');

interface LeftForm {
  key: DraftKey;
  Form: ComponentType<never>;
  params?: object;
  /** What the form waits for. */
  arrives?: UnknownAction;
  enter: () => Promise<unknown>;
  /** Of what was entered. */
  left: string;
  send: UnknownAction;
  /** A like change that another form has sent. */
  sendAnother?: UnknownAction;
}

const forms: LeftForm[] = [
  {
    key: 'profileText/name',
    Form: EditNickname,
    arrives: fetchMyProfileSuccess(parseMyProfileResponse({ data: ownProfileReply })),
    enter: type('Nickname'),
    left: 'Mio',
    send: updateProfile('name', 'Mio'),
    sendAnother: updateProfile('hobby', 'Tea'),
  },
  {
    key: 'memo/8',
    Form: Memo,
    params: { userId: 8 },
    arrives: fetchMemoSucceeded(8),
    enter: () => fireEvent.changeText(screen.getByTestId('MemoPostBodyInput'), 'Mio'),
    left: 'Mio',
    send: saveMemoRequested({ saveType: 'create', userId: 8, body: 'Mio' }),
    sendAnother: saveMemoRequested({ saveType: 'create', userId: 9, body: 'Mio' }),
  },
  {
    key: 'report/8',
    Form: ViolationsSubmission,
    params: { userId: 8, violationId: 21 },
    enter: () => fireEvent.changeText(screen.getByTestId('ReasonInput'), 'Mio'),
    left: 'Mio',
    send: submitViolation(8, 21, 'Mio', []),
    sendAnother: submitViolation(9, 21, 'Mio', []),
  },
  {
    key: 'messageTemplates',
    Form: MessageTemplate,
    params: { type: 'edit' },
    arrives: fetchListMessageTemplateRequestSucceeded([]),
    enter: () => fireEvent.changeText(screen.getByTestId('MessageTemplateContent'), 'Mio'),
    left: 'Mio',
    send: insertMessageTemplateRequested([], 'Mio', false),
  },
  {
    key: 'bulkMessage',
    Form: SendBulkMessage,
    enter: type('Write a message'),
    left: 'Mio',
    send: sendBulkMessagesRequested({ targetUserIds: [8], message: 'Mio' }),
  },
  {
    key: 'meetUpPost',
    Form: MeetUpPost,
    arrives: fetchMeetUpYourOwnPostReceived(null),
    enter: type('Your message'),
    left: 'Mio',
    send: postMeetUpRequested({} as MeetUpPostParams),
  },
  {
    key: 'instantDate',
    Form: InstantDatePost,
    enter: () => fireEvent.press(screen.getByRole('checkbox')),
    left: '"hideMatched":true',
    send: postInstantDateRequested({} as InstantDateDraft),
  },
  {
    key: 'identity',
    Form: SelfCertificationSelect,
    enter: type('Name'),
    left: 'Mio',
    send: uploadRequested({} as SelfCertificationInformation),
  },
  {
    key: 'newSchedule/8',
    Form: Schedule,
    params: { targetUserId: 8 },
    arrives: fetchScheduleSucceeded(undefined),
    enter: () => fireEvent.press(screen.getByRole('button', { name: 'One more option' })),
    left: '"rows":[null,null,null,null]',
    send: createScheduleRequested({ targetUserId: 8, targetDates: [] }),
    sendAnother: createScheduleRequested({ targetUserId: 9, targetDates: [] }),
  },
];

it.each(forms)(
  '$key outlives going back while it is being sent, and only then',
  async ({ key, Form, params, arrives, enter, left, send, sendAnother }) => {
    const leave = async (underWay?: UnknownAction) => {
      const { store, move, lock } = await openForm(Form, params);
      if (arrives) await act(async () => void store.dispatch(arrives));
      await enter();
      if (underWay) await act(async () => void store.dispatch(underWay));
      await move(CommonActions.goBack());
      const draft = JSON.stringify(draftOf(key));
      await lock();
      return draft;
    };
    expect(await leave(send)).toContain(left);
    expect(await leave(sendAnother)).toBeUndefined();
  },
);
