/**
 * Words the Japanese form for a bank account and its pickers. The name labels セイ and メイ are in
 * katakana like their samples. limit 7 gives "数字7桁", which matches the 7 digits written into the
 * Hint, where shorter numbers are padded with leading zeros.
 */
export default {
  ScreenHeaderName: '振込先口座',
  bankList: {
    ScreenHeaderName: '銀行を選ぶ',
    Placeholder: '名前・よみがな・コードで検索',
    ListCaption: '銀行一覧',
    Empty: '見つかりませんでした',
  },
  bankBranchList: {
    ScreenHeaderName: '支店を選ぶ',
    ListCaption: '支店一覧',
  },
  accountList: {
    ScreenHeaderName: '口座の種類を選ぶ',
    Normal: '普通預金',
    Checking: '当座預金',
  },
  accountValue: {
    Normal: '普通',
    Checking: '当座',
  },
  label: {
    Bank: '銀行',
    Branch: '支店',
    Account: '口座の種類',
    Number: '口座番号',
    LastName: 'セイ',
    FirstName: 'メイ',
  },
  placeholder: {
    Number: '数字{{limit}}桁',
    LastName: 'ヤマダ',
    FirstName: 'ハナコ',
  },
  Hint: '口座番号が7桁に満たない場合は、先頭に0をつけてください。お名前は通帳の名義どおりにご入力ください。',
  Submit: '保存する',
};
