/**
 * Japanese text for what members said about their dates. The other person is called “お相手”, which
 * shows no gender. The 5-point price in Caption3 and Submit and the one-month period are fixed
 * text, not placeholders.
 */
export default {
  TabTitle: 'デート評価',
  Title: 'デートの印象',
  Caption: 'デートをした会員の声をまとめています。',
  modal: {
    TitleCaption: '実際のデートからわかる',
    Title: 'デート評価',
    Caption: 'デートのあとに会員が答えた印象をまとめ、お相手の傾向を表示します。',
    Beta: '新しい機能のため、内容が変わることがあります。',
    Title2: '見かた',
    Caption2: '印が近いほど、その答えを選んだ会員が多いことを表します。色のついた答えが最も近い印象です。',
    goldPlan: {
      Title: 'デート評価',
      Title2: 'お相手とのデートの印象がわかります',
      Button: 'ゴールドプランを見る',
      Caption: 'ゴールド会員とVIP会員は、デートをした会員の声を見られます。',
    },
  },
  coinModal: {
    QuorelPlusLink: 'quorel plusなら無料',
    Caption1: 'お相手とのデートはどうでしたか？',
    Caption3: '5ポイントで1ヶ月間見られます。',
    Submit: '5ポイント使う',
    GotoProfile: 'プロフィールへ',
    Caption2: '支払いは1回だけ。自動更新はありません。',
  },
};
