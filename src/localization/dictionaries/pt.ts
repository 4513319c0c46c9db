import main from './main/pt';
import date from './date/pt';
import welcome from './welcome/pt';
import registration from './registration/pt';
import common from './common/pt';
import login from './login/pt';
import forgotPassword from './forgotPassword/pt';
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
  androidChannel,
  internationalization,
  netInfo,
  settingEmail,
  webPage,
};
