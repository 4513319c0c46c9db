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
import androidChannel from './androidChannel/en';
import internationalization from './internationalization/en';
import netInfo from './netInfo/en';
import settingEmail from './settingEmail/en';
import webPage from './webPage/en';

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
