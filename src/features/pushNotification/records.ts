import { z } from 'zod';

import { record } from '@/api/record';

export const UpdateDeviceTokenSucceeded = record('UpdateDeviceTokenSucceeded', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);
export type UpdateDeviceTokenSucceeded = z.infer<ReturnType<typeof UpdateDeviceTokenSucceeded.schema>>;

export const UpdateDeviceTokenFailed = record('UpdateDeviceTokenFailed', () =>
  z.object({ result: z.literal(false), message: z.string(), error_code: z.number() }),
);
export type UpdateDeviceTokenFailed = z.infer<ReturnType<typeof UpdateDeviceTokenFailed.schema>>;

export const UpdateDeviceToken = record('UpdateDeviceToken', () =>
  z.union([UpdateDeviceTokenSucceeded.schema(), UpdateDeviceTokenFailed.schema()]),
);
