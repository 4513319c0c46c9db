/*
 * Gathers the Portuguese texts of the separate sections into one object, so that a text is reached
 * by section and then key, such as menuList.Cancel for "Cancelar". Each import takes the default
 * export of a section's own pt file under the section's name. The modules hold plain data, so the
 * order of the imports changes nothing in the result.
 */
import main from './main/pt';
import date from './date/pt';
import welcome from './welcome/pt';
import registration from './registration/pt';
import common from './common/pt';
import login from './login/pt';
import forgotPassword from './forgotPassword/pt';
import settings from './settings/pt';
import searchResult from './searchResult/pt';
import searchFilter from './searchFilter/pt';
import bulletinBoard from './bulletinBoard/pt';
import genreList from './genreList/pt';
import genreDetail from './genreDetail/pt';
import appealTag from './appealTag/pt';
import meetUp from './meetUp/pt';
import likes from './likes/pt';
import instantDate from './instantDate/pt';
import instantDatePost from './instantDatePost/pt';
import ageCertification from './ageCertification/pt';
import androidChannel from './androidChannel/pt';
import commonUserListCell from './commonUserListCell/pt';
import editUserProfile from './editUserProfile/pt';
import emptyView from './emptyView/pt';
import exampleSentence from './exampleSentence/pt';
import forceRecommend from './forceRecommend/pt';
import friendInvitation from './friendInvitation/pt';
import imagePickerActionSheet from './imagePickerActionSheet/pt';
import internationalization from './internationalization/pt';
import live from './live/pt';
import liveHelp from './liveHelp/pt';
import mainUserProfile from './mainUserProfile/pt';
import meetUpPost from './meetUpPost/pt';
import menuList from './menuList/pt';
import modalPopUp from './modalPopUp/pt';
import netInfo from './netInfo/pt';
import pictureCropper from './pictureCropper/pt';
import profileDetail from './profileDetail/pt';
import profileRegistration from './profileRegistration/pt';
import registrationDummyModal from './registrationDummyModal/pt';
import settingEmail from './settingEmail/pt';
import startUpModal from './startUpModal/pt';
import webPage from './webPage/pt';

/**
 * Shorthand properties turn each import name into the section key, so renaming an import here also
 * renames the key that lookups depend on. A new section needs both an import and an entry in this
 * object: an import alone leaves its texts out of the result, and an entry alone does not compile.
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
