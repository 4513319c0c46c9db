import type { HeldMessage } from '@/features/chat/messages';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';

import { defaultText } from './defaultText';

describe('what stands in the input', () => {
  const partner = { userId: 2, userName: 'Ken', transitionSource: TransitionSource.MeetUp };
  const template = { id: 1, title: '', body: 'Hello @@', isAutoApplied: true };
  const templates = [{ ...template, body: 'other', isAutoApplied: false }, template];
  const from = (sender_user_id?: number) => ({ id: 1, sender_user_id }) as HeldMessage;
  const prefix = t('chat.messagePrefix.MeetUp');

  it.each([
    ['while the messages load', undefined, [], prefix],
    ['in an empty room', 0, [], `${prefix}Hello Ken`],
    ['when only the partner has written', 1, [from(2)], `${prefix}Hello Ken`],
    ['once the member writes', 1, [from(2), from()], prefix],
  ])('%s', (_, knownTo, messages, text) =>
    expect(defaultText({ knownTo, messages }, partner, templates)).toBe(text),
  );

  it.each([
    ['Hello @@', ''],
    ['Hello', 'Hello'],
  ])('while the partner’s name is missing, of "%s": "%s"', (body, text) =>
    expect(defaultText({ knownTo: 0, messages: [] }, { userId: 2 }, [{ ...template, body }])).toBe(text),
  );
});
