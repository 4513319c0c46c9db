import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  ChangeIconRequested: 'ChangeIconRequested',
  ChangeIconSucceed: 'ChangeIconSucceed',
  ChangeIconFailed: 'ChangeIconFailed',
} as const;

/** The launcher icons that a member can choose. */
export const IconsNames = {
  DefaultIcon: 'defaulticon',
  MailIcon1: 'letter',
  MailIcon2: 'openedletter',
  MailIcon3: 'mail3',
  MemoIcon: 'memo',
  BoxIcon: 'box',
  CameraIcon: 'camera',
  TarotIcon: 'tarot',
  MusicIcon: 'music',
} as const;
export type IconsNames = (typeof IconsNames)[keyof typeof IconsNames];

export const changeIconRequested = (iconName: IconsNames) => ({
  type: ActionType.ChangeIconRequested,
  iconName,
});
export const changeIconSucceed = (iconName: IconsNames) => ({ type: ActionType.ChangeIconSucceed, iconName });
export const changeIconFailed = (errorMessage: string) => ({
  type: ActionType.ChangeIconFailed,
  errorMessage,
});

export type EditIconAction = ActionsOf<typeof import('./actions')>;
