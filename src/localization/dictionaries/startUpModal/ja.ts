/**
 * Japanese texts for the start of the app. The dates come before the documents they belong to:
 * {{date1}} goes with the privacy policy and {{date2}} with the terms. Agreement begins with a
 * particle, so it reads properly only straight after a document's label, without a space.
 */
export default {
  LoginBonus: 'ログインボーナス',
  Present: 'ポイントのプレゼント',
  forcedUpdate: {
    Title: 'アップデートのお願い',
    Body: '新しいバージョンが公開されています。引き続きご利用いただくには、アップデートをお願いいたします。',
    Button: 'アップデートする',
  },
  agreements: {
    privacyPolicyAndTermsOfService: {
      Title: 'プライバシーポリシーと利用規約の改定',
      Body: '{{date1}}にプライバシーポリシーを、{{date2}}に利用規約を改定いたしました。内容をご確認のうえ、同意をお願いいたします。',
    },
    privacyPolicy: {
      Title: 'プライバシーポリシーの改定',
      Body: '{{date}}にプライバシーポリシーを改定いたしました。内容をご確認のうえ、同意をお願いいたします。',
    },
    termsOfService: {
      Title: '利用規約の改定',
      Body: '{{date}}に利用規約を改定いたしました。内容をご確認のうえ、同意をお願いいたします。',
    },
    PrivacyPolicy: 'プライバシーポリシー',
    TermsOfService: '利用規約',
    Agreement: 'に同意する',
    Button: '同意して続ける',
  },
};
