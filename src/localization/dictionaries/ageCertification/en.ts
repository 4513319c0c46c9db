/*
 * Supplies the English texts of the age check, from the first prompt through the date of birth and
 * the choice of document to the notice that it was sent. The modal texts come from a file of their
 * own and join the rest as one section. These keys and their order are the measure for the other
 * three languages, so a new key has to go into all four at the same place.
 */
import modal from './modal/en';

/**
 * The three Photo2TitleDescription parts read as one sentence in their numbered order. The first
 * ends in a space on purpose; without it the words would run together as 'itare easy to read'.
 */
export default {
  modal,
  modalLive: {
    Title: 'First, your age check',
    Description: 'Lives are for members whose age is confirmed. It takes one photo.',
    DetailButtonTitle: 'Start the age check',
  },
  navigationHeaderTitle: {
    AgeCertification: 'Age check',
    AgeCertificationConfirm: 'Check the photo',
  },
  notification: {
    accepted: {
      Title: 'Your age is confirmed',
    },
    pending: {
      Title: 'We’re checking your document',
      Body: 'Please wait a little\nfor our answer.',
    },
  },
  UserCurrentAgeLabel: 'Your age',
  UpdateBirthdayCaption: 'If your document says another date of birth, change it before you send.',
  UpdateBirthday: 'Change date of birth',
  SubmitButtonTitle: 'Photograph a document',
  JaphicCaption: 'We use your document for this check only, and keep it safe.',
  updateBirthdayAlert: {
    PickerTitleIOS: 'Choose your date of birth',
    Title: 'Change your date of birth?',
    Body: 'You can’t change it after the age check. Please make sure that your document says the same.',
    Cancel: 'Cancel',
    Confirm: 'Change',
  },
  ImageTypeTitle: 'Which document is it?',
  imageType: {
    MyNumberCard: 'Individual Number card',
    DriverLicense: 'Driver’s licence',
    ResidenceCard: 'Residence card',
    SpecialPermanentResidentCertificate: 'Special permanent resident certificate',
    Passport: 'Passport',
    HealthInsuranceCard: 'Health insurance card',
    JuminKihonDaichoCard: 'Basic Resident Register card',
  },
  Photo2TitleDescription1:
    'Before you send it, please check that the name of the document, your date of birth and who issued it ',
  Photo2TitleDescription2: 'are easy to read',
  Photo2TitleDescription3: '.',
  ConfirmSubmitButtonTitle: 'Send this photo',
  updateDocumentAlert: {
    Title: 'Your document has been sent',
    Body: 'Our staff will check it. Please wait a little for our answer.',
    Confirm: 'OK',
  },
};
