/**
 * Japanese headings for a summary of dates: today, tomorrow, then news such as offers, answers and
 * cancellations.
 */
export default {
  Title: 'デートのお知らせ',
  TodaysAppointmentTitle: '今日の約束',
  TomorrowsAppointmentTitle: '明日の約束',
  InformationTitle: '新しいお知らせ',
  AppointmentCancelPendingTitle: 'キャンセルの希望があります',
  UserWithdrawnTitle: '約束のお相手が退会しました',
  AppointmentPendingTitle: '候補日時が届いています',
  AppointmentSucceededTitle: 'デートの約束ができました',
  AppointmentFailedTitle: '日時が合いませんでした',
  AppointmentCanceledTitle: '約束がキャンセルされました',
  AppointmentListButtonTitle: '約束一覧を見る',
};
