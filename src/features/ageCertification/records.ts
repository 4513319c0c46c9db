import { z } from 'zod';

import { record } from '@/api/record';

export const AgeCertificationSchema = record('AgeCertification', () =>
  z.object({ result: z.literal(true), ageCertifiedStatus: z.string() }),
);

/** The photo that the member is about to send. */
export interface AgeDocument {
  /** A data address. */
  imageSource: string;
  /** Its place in `ImageTypeList`. */
  imageType: number;
}
