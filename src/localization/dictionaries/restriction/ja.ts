/**
 * Japanese alert texts for a restricted account, keyed by the reason. Age and identity checks
 * offer a Button to proceed, other offers one to close, and pending has none because the user is
 * asked to wait for staff.
 */
export default {
  alert: {
    ageCertificationRequired: {
      Title: '年齢確認をお願いします',
      Caption: 'quorelをご利用いただくには、年齢確認が必要です。',
      Button: '年齢確認へ進む',
    },
    selfCertificationRequired: {
      Title: '本人確認をお願いします',
      Caption: 'quorelをご利用いただくには、本人確認が必要です。',
      Button: '本人確認へ進む',
    },
    pending: {
      Title: 'アカウントを確認しています',
      Caption: 'スタッフが確認しています。\n終わるまで、しばらくお待ちください。',
    },
    other: {
      Title: 'ご利用が制限されています',
      Caption: 'くわしくは、お知らせをご確認ください。',
      Button: '閉じる',
    },
  },
};
