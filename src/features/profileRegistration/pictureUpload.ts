import { call, put, select } from 'typed-redux-saga';

import { bodyOf } from '@/api/reply';
import { authTokenSelector } from '@/features/login/selectors';
import { getMyProfile } from '@/features/mainUserProfile/api';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { dispatch } from '@/store/instance';

import {
  uploadProfilePictureProgressed,
  uploadProfilePictureSucceeded,
  type uploadProfilePictureRequested,
} from './actions';
import { parseSuccessResponse, uploadProfilePictureApi } from './api';

interface Upload {
  token?: string;
  image: string;
  picturesBefore: number;
  hasArrived: boolean;
}

/** The last picture that was sent: the next try must not put it into the profile a second time. */
let last: Upload | undefined;

/** Frees the memory that the picture takes. */
export const forgetUpload = () => void (last = undefined);

/** The reply to an earlier try may have got lost, though the picture arrived. */
function* hasArrived(upload: Upload) {
  if (upload.hasArrived) return true;
  const { profile_images: pictures } = bodyOf(yield* call(getMyProfile));
  return Array.isArray(pictures) && pictures.length > upload.picturesBefore;
}

function* send(image: string) {
  let shown = 0;
  const onProgress = (share: number) => {
    const progress = Math.floor(share * 100) / 100;
    if (progress > shown) dispatch(uploadProfilePictureProgressed((shown = progress)));
  };
  parseSuccessResponse(yield* call(uploadProfilePictureApi, image, onProgress));
}

/** Brings the picture into the profile, once. */
export function* uploadPicture({ base64Image: image }: ReturnType<typeof uploadProfilePictureRequested>) {
  const token = yield* select(authTokenSelector);
  const earlier = last?.image === image && last.token === token ? last : undefined;
  if (!earlier || !(yield* hasArrived(earlier))) {
    const profile = yield* select(myProfileSelector);
    last = earlier ?? { token, image, picturesBefore: profile?.images.length ?? 0, hasArrived: false };
    yield* send(image);
  }
  if (last) last.hasArrived = true;
  yield* put(uploadProfilePictureSucceeded());
}
