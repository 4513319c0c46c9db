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
import androidChannel from './androidChannel/ja';
import internationalization from './internationalization/ja';
import netInfo from './netInfo/ja';
import settingEmail from './settingEmail/ja';
import webPage from './webPage/ja';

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
  androidChannel,
  internationalization,
  netInfo,
  settingEmail,
  webPage,
};
