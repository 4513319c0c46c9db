/*
 * Gathers the Japanese dictionaries of the separate screens and components into one object. Each
 * import is the default export of a feature folder's ja module, and the local name given to it
 * here becomes the top-level key of the result. A text is therefore reached by feature and then by
 * the keys inside it: main, tab, Home leads to 'ホーム'. Nothing is copied or merged, so equal keys
 * such as ScreenHeaderName in likes and liveHelp stay apart.
 */
import main from './main/ja';
import date from './date/ja';
import welcome from './welcome/ja';
import registration from './registration/ja';
import common from './common/ja';
import login from './login/ja';
import forgotPassword from './forgotPassword/ja';
import settings from './settings/ja';
import searchResult from './searchResult/ja';
import searchFilter from './searchFilter/ja';
import bulletinBoard from './bulletinBoard/ja';
import genreList from './genreList/ja';
import genreDetail from './genreDetail/ja';
import appealTag from './appealTag/ja';
import meetUp from './meetUp/ja';
import likes from './likes/ja';
import instantDate from './instantDate/ja';
import instantDatePost from './instantDatePost/ja';
import ageCertification from './ageCertification/ja';
import androidChannel from './androidChannel/ja';
import commonUserListCell from './commonUserListCell/ja';
import editUserProfile from './editUserProfile/ja';
import emptyView from './emptyView/ja';
import exampleSentence from './exampleSentence/ja';
import forceRecommend from './forceRecommend/ja';
import friendInvitation from './friendInvitation/ja';
import imagePickerActionSheet from './imagePickerActionSheet/ja';
import internationalization from './internationalization/ja';
import live from './live/ja';
import liveHelp from './liveHelp/ja';
import mainUserProfile from './mainUserProfile/ja';
import meetUpPost from './meetUpPost/ja';
import menuList from './menuList/ja';
import modalPopUp from './modalPopUp/ja';
import netInfo from './netInfo/ja';
import pictureCropper from './pictureCropper/ja';
import profileDetail from './profileDetail/ja';
import profileRegistration from './profileRegistration/ja';
import registrationDummyModal from './registrationDummyModal/ja';
import settingEmail from './settingEmail/ja';
import startUpModal from './startUpModal/ja';
import webPage from './webPage/ja';

/**
 * Shorthand properties tie each key to its import name, so renaming an import also renames the key
 * that lookups depend on. A new feature needs both an import above and an entry here; an import
 * alone leaves its texts out of the exported object.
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
