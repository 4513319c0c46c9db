import common from './common/ja';
import internationalization from './internationalization/ja';
import netInfo from './netInfo/ja';
import webPage from './webPage/ja';

export default {
  common,
  internationalization,
  netInfo,
  webPage,
};
