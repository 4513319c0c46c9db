/*
 * Reads and changes a member's notification settings, kept by name in me.notify. One list of names
 * drives both calls: reading fills in a default for a name never set, and changing ignores fields
 * outside the list.
 */
import { memberCall } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';

/** What a member can be told of, and how; the live casts of everybody only on request. */
const settings = [
  'sms_notify',
  'relation_push_notify',
  'match_push_notify',
  'match_message_push_notify',
  'visitor_push_notify',
  'notification_push_notify',
  'relation_mail_notify',
  'match_mail_notify',
  'match_message_mail_notify',
  'visitor_mail_notify',
  'notification_mail_notify',
  'start_instant_date_push_notify',
  'livecast_push_notify',
  'allow_all_livecast_notify',
];

/**
 * With nothing stored, a setting reads as true, except allow_all_livecast_notify. The ?? keeps a
 * stored false, which || would turn back into the default.
 */
const readSettings = memberCall('GET', '/v1/users/notify', 'query', ({ me }) =>
  ok({
    result: true,
    message: '',
    notify: Object.fromEntries(
      settings.map((name) => [name, me.notify[name] ?? name !== 'allow_all_livecast_notify']),
    ),
  }),
);

const changeSetting = memberCall('POST', '/v1/users/notify/update', 'query', ({ me, body, language }) => {
  // Only names present in the body are written, so a partial update leaves the others as they
  // were.
  const changed = settings.filter((name) => body.has(name));
  if (changed.length === 0) throw new Refusal('missing', errorCode.lackRequestParam);
  for (const name of changed) me.notify[name] = body.flag(name);
  return done(say(language, 'saved'));
});

export const notifyCalls = [readSettings, changeSetting];
