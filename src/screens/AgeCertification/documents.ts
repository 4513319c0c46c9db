/** What proves an age. The service knows each by its place in this list. */
export const ImageTypeList = [
  'MyNumberCard',
  'DriverLicense',
  'ResidenceCard',
  'SpecialPermanentResidentCertificate',
  'Passport',
  'HealthInsuranceCard',
  'JuminKihonDaichoCard',
] as const;
