/**
 * Indonesian title shown above the choice of a meeting place.
 */
export default {
  SelectPrefecturesTitle: 'Pilih tempat bertemu',
};
