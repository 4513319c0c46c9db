import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { MessageTemplate } from './records';

export const fetchListMessageTemplate = () => memberRequest({ path: '/v1/users/message_templates' });

export const parseListMessageTemplateSettingsResponse = (reply: Reply) =>
  parseRows(reply, 'templates', MessageTemplate).rows;
