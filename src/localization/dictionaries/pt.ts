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
import androidChannel from './androidChannel/pt';
import internationalization from './internationalization/pt';
import netInfo from './netInfo/pt';
import settingEmail from './settingEmail/pt';
import webPage from './webPage/pt';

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
