import { VisualTypeCountForWoman } from '@/features/editProfile/visualTypeCountForWoman';

type Ids = readonly number[];

/** A man names what he likes in others, without a limit; a woman describes herself. */
export const isVisualTypeError = (isMan: boolean, visualTypeList: Ids): boolean =>
  !isMan && visualTypeList.length > VisualTypeCountForWoman;

export const isValid = (isMan: boolean, visualTypeList: Ids, personalityList: Ids): boolean =>
  visualTypeList.length > 0 && personalityList.length > 0 && !isVisualTypeError(isMan, visualTypeList);
