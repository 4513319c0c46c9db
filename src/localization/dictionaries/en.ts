/*
 * Gathers the English text of each section into one object, so that a string is reached by section
 * name and then by key. Each section lives in its own folder with one file per language, and this
 * module picks the en file from each. Nothing is computed here: the imports run once, and the
 * object passes the section objects on as they are. The Indonesian index has the same sections
 * under the same names, which lets a lookup path work in either language.
 */
import main from './main/en';
import date from './date/en';
import welcome from './welcome/en';
import registration from './registration/en';
import common from './common/en';
import login from './login/en';
import forgotPassword from './forgotPassword/en';
import settings from './settings/en';
import searchResult from './searchResult/en';
import searchFilter from './searchFilter/en';
import bulletinBoard from './bulletinBoard/en';
import genreList from './genreList/en';
import genreDetail from './genreDetail/en';
import appealTag from './appealTag/en';
import meetUp from './meetUp/en';
import likes from './likes/en';
import instantDate from './instantDate/en';
import instantDatePost from './instantDatePost/en';
import ageCertification from './ageCertification/en';
import androidChannel from './androidChannel/en';
import commonUserListCell from './commonUserListCell/en';
import editUserProfile from './editUserProfile/en';
import emptyView from './emptyView/en';
import exampleSentence from './exampleSentence/en';
import forceRecommend from './forceRecommend/en';
import friendInvitation from './friendInvitation/en';
import imagePickerActionSheet from './imagePickerActionSheet/en';
import internationalization from './internationalization/en';
import live from './live/en';
import liveHelp from './liveHelp/en';
import mainUserProfile from './mainUserProfile/en';
import meetUpPost from './meetUpPost/en';
import menuList from './menuList/en';
import modalPopUp from './modalPopUp/en';
import netInfo from './netInfo/en';
import pictureCropper from './pictureCropper/en';
import profileDetail from './profileDetail/en';
import profileRegistration from './profileRegistration/en';
import registrationDummyModal from './registrationDummyModal/en';
import settingEmail from './settingEmail/en';
import startUpModal from './startUpModal/en';
import webPage from './webPage/en';

/**
 * The shorthand names become the first part of each lookup path, as in forceRecommend.title, so
 * renaming an import also renames the path. A new section needs both an import above and an entry
 * here.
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
