import { call, put } from 'typed-redux-saga';

import { setLauncherIcon } from '@/platform/launcherIcon/launcherIcon';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  changeIconFailed,
  changeIconSucceed,
  IconsNames,
  type changeIconRequested,
} from './actions';

/** What the phone calls them; the client's own has no name there. */
const phoneNames = {
  [IconsNames.DefaultIcon]: undefined,
  [IconsNames.MailIcon1]: 'Letter',
  [IconsNames.MailIcon2]: 'Openedletter',
  [IconsNames.MailIcon3]: 'Mail3',
  [IconsNames.MemoIcon]: 'Memo',
  [IconsNames.BoxIcon]: 'Box',
  [IconsNames.CameraIcon]: 'Camera',
  [IconsNames.TarotIcon]: 'Tarot',
  [IconsNames.MusicIcon]: 'Music',
} as const;

export function* EditIconRequestedSaga({ iconName }: ReturnType<typeof changeIconRequested>) {
  try {
    yield* call(setLauncherIcon, phoneNames[iconName]);
  } catch (error) {
    // Some phones refuse, which is no fault of ours.
    yield* put(changeIconFailed(error instanceof Error ? error.message : String(error)));
    return;
  }
  yield* put(changeIconSucceed(iconName));
}

export function* EditIconSaga() {
  yield* onLatest(ActionType.ChangeIconRequested, EditIconRequestedSaga);
}
