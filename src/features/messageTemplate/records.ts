import { z } from 'zod';

import { record } from '@/api/record';

export const MessageTemplate = record('MessageTemplate', () =>
  z.object({
    id: z.number(),
    title: z.string(),
    /** "@@" stands for the partner's name. */
    body: z.string(),
    /** Stands in the input of each room into which the member hasn't written yet. */
    isAutoApplied: z.boolean(),
  }),
);
export type MessageTemplate = z.infer<ReturnType<typeof MessageTemplate.schema>>;
/** One that the service doesn't know yet has no id. */
export type TemplateDraft = Omit<MessageTemplate, 'id'> & { id: number | null };

/** With what a member begins to write to many at once. */
export const MessageTemplateSettings = record('MessageTemplateSettings', () =>
  z.object({ defaultMessage: z.string().nullable(), defaultMessageEnable: z.boolean().nullable() }),
);
export type MessageTemplateSettings = z.infer<ReturnType<typeof MessageTemplateSettings.schema>>;
