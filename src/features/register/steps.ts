import { device } from '@/platform/device/device';

/** The steps of the basic information, as numbers and back as names. */
export const RegistrationBasicInformationStep = {
  Step1: 1,
  Step2: 2,
  Step3: 3,
  1: 'Step1',
  2: 'Step2',
  3: 'Step3',
} as const;

export const finishBasicInformationInputStep = RegistrationBasicInformationStep.Step3 + 1;

const isDisplayAppTrackModalVersion = 14.5;

/** Only these phones ask their owner whether apps may track them. */
export const appTrackingModalDisplayUser =
  device.os === 'ios' && device.osVersion >= isDisplayAppTrackModalVersion;
