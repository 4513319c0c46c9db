import main from './main/en';
import date from './date/en';
import welcome from './welcome/en';
import registration from './registration/en';
import common from './common/en';
import login from './login/en';
import forgotPassword from './forgotPassword/en';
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
  androidChannel,
  internationalization,
  netInfo,
  settingEmail,
  webPage,
};
