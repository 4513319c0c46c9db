import type { SelfCertificationInformation } from '@/features/selfCertification/records';
import { t } from '@/localization/translate';

const document = (id: number, key: string, document_type: string) => ({
  id,
  /** In the member's language. */
  get name() {
    return t(`selfCertification.Document.${key}`);
  },
  /** What the service calls it; proofs of age have other codes. */
  document_type,
});
export type SelfCertDocument = ReturnType<typeof document>;

/** What proves an identity, in the order in which members choose from it. */
export const selfCertDocument = {
  license: document(1, 'License', '1'),
  passport: document(2, 'Passport', '4'),
  myNumberCard: document(3, 'MyNumberCard', '0'),
  residenceCard: document(4, 'ResidenceCard', '2'),
  specialParmanent: document(5, 'SpecialParmanentCard', '3'),
  basicResidentRegisterCard: document(6, 'BasicResidentRegisterCard', '5'),
};

/** The back of a My Number card shows the number itself, which nobody may collect. */
export const hasBack = ({ id }: SelfCertDocument) => id !== selfCertDocument.myNumberCard.id;

/** What its pages are called: passports have no front and back. */
export const sideNames = ({ id }: SelfCertDocument) =>
  id === selfCertDocument.passport.id
    ? { front: 'FaceSide', back: 'AddressSide' }
    : { front: 'Front', back: 'Back' };

type Draft = Partial<SelfCertificationInformation>;

/** What is sent, once the member has filled in and photographed all that the document asks for. */
export function completed(
  { name = '', birthday = '', address = '', ...photos }: Draft,
  chosen?: SelfCertDocument,
): SelfCertificationInformation | undefined {
  const { document_image_front, document_image_back, document_image_self } = photos;
  const texts = { name: name.trim(), birthday, address: address.trim() };
  if (!chosen || !document_image_front || !document_image_self) return undefined;
  if (hasBack(chosen) && !document_image_back) return undefined;
  if (Object.values(texts).includes('')) return undefined;
  return {
    ...texts,
    document_type: chosen.document_type,
    document_image_front,
    // Another document may have been photographed first.
    document_image_back: hasBack(chosen) ? document_image_back : undefined,
    document_image_self,
  };
}
