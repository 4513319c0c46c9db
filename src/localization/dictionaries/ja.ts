import main from './main/ja';
import date from './date/ja';
import welcome from './welcome/ja';
import registration from './registration/ja';
import common from './common/ja';
import login from './login/ja';
import forgotPassword from './forgotPassword/ja';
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
  androidChannel,
  internationalization,
  netInfo,
  settingEmail,
  webPage,
};
