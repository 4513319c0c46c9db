import common from './common/pt';
import internationalization from './internationalization/pt';
import netInfo from './netInfo/pt';
import webPage from './webPage/pt';

export default {
  common,
  internationalization,
  netInfo,
  webPage,
};
