import common from './common/id';
import internationalization from './internationalization/id';
import netInfo from './netInfo/id';
import webPage from './webPage/id';

export default {
  common,
  internationalization,
  netInfo,
  webPage,
};
