import { UnexpectedReply } from '@/api/record';
import { parseReply, parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { MessageTemplate, MessageTemplateSettings, type TemplateDraft } from './records';

export const fetchListMessageTemplate = () =>
  memberRequest({ path: '/v1/users/message_templates', quiet: true });

/** Whoever saves sends the whole list: one that can't be read whole is none, or the rest would be lost. */
export function parseListMessageTemplateSettingsResponse(reply: Reply) {
  const { rows, sent } = parseRows(reply, 'templates', MessageTemplate);
  if (rows.length < sent) throw new UnexpectedReply('list of templates');
  return rows;
}

export const fetchMessageTemplate = () => memberRequest({ path: '/v1/users/default_message', quiet: true });

export const parseMessageTemplateSettingsResponse = (reply: Reply) =>
  parseReply(reply, MessageTemplateSettings);

/** The service takes the whole list, as a text within the body. */
export const saveMessageTemplates = (templates: readonly TemplateDraft[]) =>
  memberRequest({
    path: '/v1/users/message_templates',
    json: {
      templates: JSON.stringify(
        templates.map(({ id, title, body, isAutoApplied }) => ({
          id,
          title,
          body,
          is_auto_applied: isAutoApplied,
        })),
      ),
    },
    tokenIn: 'body',
    quiet: true,
  });

export const saveDefaultMessage = (defaultMessage: string, shouldInsertMessage: boolean) =>
  memberRequest({
    path: '/v1/users/update_default_message',
    multipart: {
      default_message: defaultMessage,
      default_message_enable: shouldInsertMessage ? '1' : '0',
    },
  });
