import common from './common/en';
import internationalization from './internationalization/en';
import netInfo from './netInfo/en';
import webPage from './webPage/en';

export default {
  common,
  internationalization,
  netInfo,
  webPage,
};
