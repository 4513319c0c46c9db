/*
 * Gathers the Indonesian text of each section into one object, with the same section names and
 * order as the English index. Here id is the language code for Indonesian, not an identifier. Each
 * import takes the id file from a section's folder, and the objects are passed on unchanged, so a
 * wording change belongs in the section file and not here. An import that points at another
 * language's file would still compile if that file exists, and would show that section in the
 * wrong language.
 */
import main from './main/id';
import date from './date/id';
import welcome from './welcome/id';
import registration from './registration/id';
import common from './common/id';
import login from './login/id';
import forgotPassword from './forgotPassword/id';
import settings from './settings/id';
import searchResult from './searchResult/id';
import searchFilter from './searchFilter/id';
import bulletinBoard from './bulletinBoard/id';
import genreList from './genreList/id';
import genreDetail from './genreDetail/id';
import appealTag from './appealTag/id';
import meetUp from './meetUp/id';
import likes from './likes/id';
import instantDate from './instantDate/id';
import instantDatePost from './instantDatePost/id';
import ageCertification from './ageCertification/id';
import androidChannel from './androidChannel/id';
import commonUserListCell from './commonUserListCell/id';
import editUserProfile from './editUserProfile/id';
import emptyView from './emptyView/id';
import exampleSentence from './exampleSentence/id';
import forceRecommend from './forceRecommend/id';
import friendInvitation from './friendInvitation/id';
import imagePickerActionSheet from './imagePickerActionSheet/id';
import internationalization from './internationalization/id';
import live from './live/id';
import liveHelp from './liveHelp/id';
import mainUserProfile from './mainUserProfile/id';
import meetUpPost from './meetUpPost/id';
import menuList from './menuList/id';
import modalPopUp from './modalPopUp/id';
import netInfo from './netInfo/id';
import pictureCropper from './pictureCropper/id';
import profileDetail from './profileDetail/id';
import profileRegistration from './profileRegistration/id';
import registrationDummyModal from './registrationDummyModal/id';
import settingEmail from './settingEmail/id';
import startUpModal from './startUpModal/id';
import webPage from './webPage/id';

/**
 * Keep these names equal to those in the English index: a path such as genreList.Locked needs the
 * same section and key in both. Dropping a name here removes that whole section for Indonesian.
 */
export default {
  main,
  date,
  welcome,
  registration,
  common,
  login,
  forgotPassword,
  settings,
  searchResult,
  searchFilter,
  bulletinBoard,
  genreList,
  genreDetail,
  appealTag,
  meetUp,
  likes,
  instantDate,
  instantDatePost,
  ageCertification,
  androidChannel,
  commonUserListCell,
  editUserProfile,
  emptyView,
  exampleSentence,
  forceRecommend,
  friendInvitation,
  imagePickerActionSheet,
  internationalization,
  live,
  liveHelp,
  mainUserProfile,
  meetUpPost,
  menuList,
  modalPopUp,
  netInfo,
  pictureCropper,
  profileDetail,
  profileRegistration,
  registrationDummyModal,
  settingEmail,
  startUpModal,
  webPage,
};
