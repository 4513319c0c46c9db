/**
 * Japanese sign-up prompt whose caption sets its own line breaks with \n, giving three short
 * lines.
 */
export default {
  Title: '続きは登録後に',
  Caption: 'かんたん1分で登録完了！\nプロフィールを見たり、\nいいね！を送ったりできます。',
  Button: '新規登録する',
};
