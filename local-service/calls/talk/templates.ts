/*
 * Reads and saves two things kept on the member: the default message with its switch, and the list
 * of message templates. Both are replaced whole on saving, so a template missing from the list
 * sent is gone afterwards.
 */
import { memberCall } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';

const defaultMessage = memberCall('GET', '/v1/users/default_message', 'query', ({ me }) =>
  ok({
    result: true,
    message: '',
    default_message: me.defaultMessage.text,
    default_message_enable: me.defaultMessage.enabled,
  }),
);

const changeDefaultMessage = memberCall(
  'POST',
  '/v1/users/update_default_message',
  'query',
  ({ me, body, language }) => {
    me.defaultMessage = {
      text: body.text('default_message'),
      enabled: body.flag('default_message_enable'),
    };
    return done(say(language, 'saved'));
  },
);

const templates = memberCall('GET', '/v1/users/message_templates', 'query', ({ me }) =>
  ok({ result: true, message: '', templates: me.messageTemplates }),
);

/**
 * All fields are optional because readList checks only that it got an array; saveTemplates fills
 * the gaps.
 */
interface SentTemplate {
  id?: number | null;
  title?: string;
  body?: string;
  is_auto_applied?: boolean;
}

/** The whole list arrives as JSON within the JSON of the body. */
function readList(text: string): SentTemplate[] {
  try {
    const list: unknown = JSON.parse(text);
    if (Array.isArray(list)) return list as SentTemplate[];
  } catch {
    // Falls through to the refusal.
  }
  // Reached both by text that isn't JSON and by JSON that isn't an array, such as "{}".
  throw new Refusal('missing', errorCode.lackRequestParam);
}

const saveTemplates = memberCall('POST', '/v1/users/message_templates', 'body', ({ me, body, language }) => {
  const list = readList(body.text('templates'));
  // New ids start above the highest one sent: with 3, none and 7, the second template gets 8. The
  // leading 0 makes a list without ids start at 1, and keeps an empty list from giving minus
  // infinity.
  let nextId = Math.max(0, ...list.map((template) => template.id ?? 0)) + 1;
  me.messageTemplates = list.map((template) => ({
    id: template.id ?? nextId++,
    title: template.title ?? '',
    body: template.body ?? '',
    is_auto_applied: template.is_auto_applied === true,
  }));
  return done(say(language, 'saved'));
});

export const templateCalls = [defaultMessage, changeDefaultMessage, templates, saveTemplates];
