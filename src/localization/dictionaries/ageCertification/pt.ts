/*
 * Supplies the Portuguese texts of the age check, with the modal texts joined in from their own
 * file. The keys stand in the order of the English ones, and the dictionary test fails if one is
 * missing, added or moved. None of these texts has a place to fill, so a {{…}} added here alone
 * would fail that test as well.
 */
import modal from './modal/pt';

/**
 * Photo2TitleDescription1 to 3 make one sentence. The space at the end of the first separates
 * 'emissor' from 'estão', and the third closes the sentence with its full stop.
 */
export default {
  modal,
  modalLive: {
    Title: 'Primeiro, confirme sua idade',
    Description: 'As lives são para quem confirmou a idade. Basta uma foto.',
    DetailButtonTitle: 'Confirmar idade',
  },
  navigationHeaderTitle: {
    AgeCertification: 'Verificação de idade',
    AgeCertificationConfirm: 'Conferir a foto',
  },
  notification: {
    accepted: {
      Title: 'Sua idade foi confirmada',
    },
    pending: {
      Title: 'Estamos analisando seu documento',
      Body: 'Aguarde um pouco\npela nossa resposta.',
    },
  },
  UserCurrentAgeLabel: 'Sua idade',
  UpdateBirthdayCaption: 'Se a data de nascimento no documento for outra, altere antes de enviar.',
  UpdateBirthday: 'Alterar data de nascimento',
  SubmitButtonTitle: 'Fotografar documento',
  JaphicCaption: 'Usamos seu documento só para esta verificação e o guardamos com segurança.',
  updateBirthdayAlert: {
    PickerTitleIOS: 'Escolha sua data de nascimento',
    Title: 'Alterar a data de nascimento?',
    Body: 'Depois da verificação de idade não é possível alterar. Confira se é a mesma do documento.',
    Cancel: 'Cancelar',
    Confirm: 'Alterar',
  },
  ImageTypeTitle: 'Qual é o documento?',
  imageType: {
    MyNumberCard: 'Cartão My Number',
    DriverLicense: 'Carteira de motorista',
    ResidenceCard: 'Cartão de residência',
    SpecialPermanentResidentCertificate: 'Certificado de residente permanente especial',
    Passport: 'Passaporte',
    HealthInsuranceCard: 'Cartão do seguro de saúde',
    JuminKihonDaichoCard: 'Cartão do registro de residentes',
  },
  Photo2TitleDescription1:
    'Antes de enviar, confira se o nome do documento, a data de nascimento e o emissor ',
  Photo2TitleDescription2: 'estão bem legíveis',
  Photo2TitleDescription3: '.',
  ConfirmSubmitButtonTitle: 'Enviar esta foto',
  updateDocumentAlert: {
    Title: 'Documento enviado',
    Body: 'Nossa equipe vai analisá-lo. Aguarde um pouco pela resposta.',
    Confirm: 'OK',
  },
};
