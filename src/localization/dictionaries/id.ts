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
import androidChannel from './androidChannel/id';
import internationalization from './internationalization/id';
import netInfo from './netInfo/id';
import settingEmail from './settingEmail/id';
import webPage from './webPage/id';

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
