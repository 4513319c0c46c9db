import { z } from 'zod';

import { record } from '@/api/record';

export const SelfCertificationSchema = record('SelfCertification', () =>
  z.object({ result: z.literal(true), selfCertifiedStatus: z.string() }),
);

/** What the member proves their identity with, under the names that it is sent by. Photos are data addresses. */
export interface SelfCertificationInformation {
  name: string;
  /** "YYYY-MM-DD" */
  birthday: string;
  address: string;
  /** A code of `selfCertDocument`. */
  document_type: string;
  document_image_front: string;
  document_image_back?: string;
  document_image_self: string;
}
