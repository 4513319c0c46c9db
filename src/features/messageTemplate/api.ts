import { parseReply, parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { MessageTemplate, MessageTemplateSettings } from './records';

export const fetchListMessageTemplate = () => memberRequest({ path: '/v1/users/message_templates' });

export const parseListMessageTemplateSettingsResponse = (reply: Reply) =>
  parseRows(reply, 'templates', MessageTemplate).rows;

export const fetchMessageTemplate = () => memberRequest({ path: '/v1/users/default_message', quiet: true });

export const parseMessageTemplateSettingsResponse = (reply: Reply) =>
  parseReply(reply, MessageTemplateSettings);
