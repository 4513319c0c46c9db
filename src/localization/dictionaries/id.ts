import main from './main/id';
import date from './date/id';
import welcome from './welcome/id';
import registration from './registration/id';
import common from './common/id';
import login from './login/id';
import forgotPassword from './forgotPassword/id';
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
  androidChannel,
  internationalization,
  netInfo,
  settingEmail,
  webPage,
};
