import { call, put, select } from 'typed-redux-saga';

import { wire } from '@/api/record';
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
  /** What stands in the profile if a try has arrived; unknown while another picture may have taken its place. */
  image?: string;
  picturesBefore: number;
  hasArrived: boolean;
}

/** What was sent last: the next try must not put a second picture into the profile. */
let last: Upload | undefined;

/** Frees the memory that the picture takes. */
export const forgetUpload = () => void (last = undefined);

/** The place of the picture that an earlier try brought into the profile: only the reply to it may have got lost. */
function* placeOf({ picturesBefore }: Upload) {
  const { profile_images: pictures } = bodyOf(yield* call(getMyProfile));
  const places = Array.isArray(pictures) ? pictures.map((picture) => Number(wire(picture).sort_order)) : [];
  return places.length > picturesBefore ? Math.max(...places) : undefined;
}

function* send(image: string, place?: number) {
  let shown = 0;
  const onProgress = (share: number) => {
    const progress = Math.floor(share * 100) / 100;
    if (progress > shown) dispatch(uploadProfilePictureProgressed((shown = progress)));
  };
  parseSuccessResponse(yield* call(uploadProfilePictureApi, image, onProgress, place));
}

/** Brings the picture into the profile, once; it takes the place of another one that was sent before it in this step. */
export function* uploadPicture({ base64Image: image }: ReturnType<typeof uploadProfilePictureRequested>) {
  const token = yield* select(authTokenSelector);
  const earlier = last?.token === token ? last : undefined;
  if (!earlier?.hasArrived || earlier.image !== image) {
    const place = earlier && (yield* placeOf(earlier));
    if (place === undefined || earlier?.image !== image) {
      const picturesBefore =
        earlier?.picturesBefore ?? (yield* select(myProfileSelector))?.images.length ?? 0;
      last = { token, image: place === undefined ? image : undefined, picturesBefore, hasArrived: false };
      yield* send(image, place);
    }
  }
  if (last) Object.assign(last, { image, hasArrived: true });
  yield* put(uploadProfilePictureSucceeded());
}
