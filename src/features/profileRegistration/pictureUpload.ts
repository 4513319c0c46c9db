import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { wire } from '@/api/profileRecords';
import { busyText } from '@/features/errorInterceptor/saga';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { credentialsSelector } from '@/features/login/selectors';
import { getMyProfile } from '@/features/mainUserProfile/api';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { dispatch } from '@/store/instance';

import {
  uploadProfilePictureFailed,
  uploadProfilePictureProgressed,
  uploadProfilePictureSucceeded,
  type uploadProfilePictureRequested,
} from './actions';
import { parseSuccessResponse, uploadProfilePictureApi } from './api';

interface Upload {
  token: string;
  image: string;
  picturesBefore: number;
  hasArrived: boolean;
}

/** The last picture that was sent: the next try must not put it into the profile a second time. */
let last: Upload | undefined;

/** Frees the memory that the picture takes. */
export const forgetUpload = () => void (last = undefined);

type Member = NonNullable<ReturnType<typeof credentialsSelector>>;

/** The reply to an earlier try may have got lost, though the picture arrived. */
function* hasArrived(upload: Upload, { token, country }: Member) {
  if (upload.hasArrived) return true;
  const { profile_images: pictures } = wire((yield* call(getMyProfile, token, country)).data);
  return Array.isArray(pictures) && pictures.length > upload.picturesBefore;
}

function* send(image: string) {
  let shown = 0;
  const onProgress = (share: number) => {
    const progress = Math.floor(share * 100) / 100;
    if (progress > shown) dispatch(uploadProfilePictureProgressed((shown = progress)));
  };
  return yield* call(uploadProfilePictureApi, image, onProgress);
}

/** Brings the picture into the profile, once. Answers whether it is there. */
export function* uploadPicture({ base64Image }: ReturnType<typeof uploadProfilePictureRequested>) {
  const member = yield* select(credentialsSelector);
  if (!member) return false;
  try {
    const earlier = last?.image === base64Image && last.token === member.token ? last : undefined;
    if (!earlier || !(yield* hasArrived(earlier, member))) {
      const profile = yield* select(myProfileSelector);
      last = earlier ?? {
        token: member.token,
        image: base64Image,
        picturesBefore: profile?.images.length ?? 0,
        hasArrived: false,
      };
      const response = yield* send(base64Image);
      if (!parseSuccessResponse(response)) {
        yield* put(uploadProfilePictureFailed());
        tellFailure(response, busyText);
        return false;
      }
    }
  } catch (error) {
    yield* put(uploadProfilePictureFailed(refusalOf(error)));
    tellFailure(error, busyText);
    return false;
  }
  if (last) last.hasArrived = true;
  yield* put(uploadProfilePictureSucceeded());
  return true;
}
