/**
 * Japanese title that asks for the area to meet in.
 */
export default {
  SelectPrefecturesTitle: '会いたいエリアを選択',
};
