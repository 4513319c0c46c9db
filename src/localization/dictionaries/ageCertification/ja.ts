/*
 * Supplies the Japanese texts of the age check, with the modal texts joined in from their own
 * file. Keys and order follow the English dictionary.
 */
import modal from './modal/ja';

/**
 * The Photo2TitleDescription parts split the sentence differently here: no spaces are needed
 * between them, and the third carries the request to check and send, where the other languages
 * have only a full stop. Changing one part means reading all three together.
 */
export default {
  modal,
  modalLive: {
    Title: '年齢確認をお願いします',
    Description: 'ライブ配信は、年齢確認がお済みの方だけがご利用いただけます。写真1枚で完了します。',
    DetailButtonTitle: '年齢確認へ進む',
  },
  navigationHeaderTitle: {
    AgeCertification: '年齢確認',
    AgeCertificationConfirm: '写真の確認',
  },
  notification: {
    accepted: {
      Title: '年齢確認が完了しています',
    },
    pending: {
      Title: '年齢確認の審査中です',
      Body: '結果が出るまで、\nもうしばらくお待ちください。',
    },
  },
  UserCurrentAgeLabel: '現在の年齢',
  UpdateBirthdayCaption: '生年月日が書類と違うときは、送信する前に変更してください。',
  UpdateBirthday: '生年月日を変更',
  SubmitButtonTitle: '書類を撮影する',
  JaphicCaption: 'お送りいただいた書類は年齢確認だけに使い、大切に管理します。',
  updateBirthdayAlert: {
    PickerTitleIOS: '生年月日を選択',
    Title: '生年月日を変更しますか？',
    Body: '年齢確認が済むと変更できません。書類と同じ日付かどうか、ご確認ください。',
    Cancel: 'キャンセル',
    Confirm: '変更する',
  },
  ImageTypeTitle: '書類の種類を選択',
  imageType: {
    MyNumberCard: 'マイナンバーカード',
    DriverLicense: '運転免許証',
    ResidenceCard: '在留カード',
    SpecialPermanentResidentCertificate: '特別永住者証明書',
    Passport: 'パスポート',
    HealthInsuranceCard: '健康保険証',
    JuminKihonDaichoCard: '住民基本台帳カード',
  },
  Photo2TitleDescription1: '書類の名称・生年月日・発行元が',
  Photo2TitleDescription2: 'はっきり読めること',
  Photo2TitleDescription3: 'を確かめて、送信してください。',
  ConfirmSubmitButtonTitle: 'この写真を送信する',
  updateDocumentAlert: {
    Title: '書類を送信しました',
    Body: 'スタッフが確認します。結果が出るまで、しばらくお待ちください。',
    Confirm: 'OK',
  },
};
