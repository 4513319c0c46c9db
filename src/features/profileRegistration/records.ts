import { z } from 'zod';

import { record } from '@/api/record';

export const ProfileStepPayloadSchema = record('ProfileStepPayload', () =>
  z.object({
    profileInitialized: z.boolean(),
    /** How far the member has come in this client, and on the web site. */
    initializeProfileStepForApp: z.number(),
    initializeProfileStepForWeb: z.number(),
  }),
);
export type ProfileStepPayload = z.infer<ReturnType<typeof ProfileStepPayloadSchema.schema>>;

export const ProfileStepSuccessSchema = record('ProfileStepSuccess', () =>
  z.object({
    result: z.literal(true),
    message: z.string().nullable(),
    payload: ProfileStepPayloadSchema.schema(),
  }),
);

/** The service's word that something was saved. */
export const SuccessSchema = record('Success', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);

export const BodyShapesSchema = record('BodyShapes', () =>
  z.object({
    result: z.literal(true),
    contents: z.array(z.looseObject({ id: z.number(), name: z.string() })),
  }),
);
export type BodyShape = z.infer<ReturnType<typeof BodyShapesSchema.schema>>['contents'][number];

/** An entry of one of the service's lists of choices. */
export interface MasterEntry {
  id: number;
  name: string;
}

/** What a member has entered in a step, as entered. */
export interface ProfileDraft {
  height?: string;
  bodyShapeId?: number;
  visualTypeList?: number[];
  personalityList?: number[];
  occupation?: MasterEntry;
  income?: MasterEntry;
  dream?: string;
  requestsUntilYouMeetId?: number;
  tweeting?: string;
  selfIntroduction?: string;
}
