import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';

import example from '@assets/backgrounds/self_certification/cert_self_idcard_checking.webp';
import arrowDown from '@assets/icons/arrow/arrow-angle-down-icon.webp';

import { BirthdayPicker } from '@/components/BirthdayPicker/BirthdayPicker';
import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { flowHeader } from '@/components/GoBackCloseButton/flowHeader';
import { IdentityVerificationCameraModal } from '@/components/IdentityVerificationCameraModal/IdentityVerificationCameraModal';
import { openCamera } from '@/components/imagePicker/imagePicker';
import { NextButton } from '@/components/NextButton/NextButton';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { isWaiting } from '@/features/certification/review';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { fetchMyProfileRequested } from '@/features/editProfile/actions';
import { myProfileSelector } from '@/features/editProfile/selectors';
import { keepInformation, selfCertStatusRequested } from '@/features/selfCertification/actions';
import { latestStatusSelector, requestingSelector } from '@/features/selfCertification/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { completed, hasBack, selfCertDocument, sideNames } from './documents';
import { PhotoRow } from './PhotoRow';
import {
  StyledArrow,
  StyledBoxHeading,
  StyledBoxLine,
  StyledCaution,
  StyledChosen,
  StyledDateText,
  StyledDocuments,
  StyledExample,
  StyledField,
  StyledFieldBox,
  StyledFoot,
  StyledHeading,
  StyledLabel,
  StyledNote,
  StyledRow,
  StyledRowLabel,
  StyledScreen,
  StyledScroller,
} from './styles';

const text = (name: string) => t(`selfCertification.${name}`);

const accepted = [
  'DocumentLicense',
  'DocumentPassport',
  'DocumentMyNumberCard',
  'DocumentResidenceCard',
  'DocumentSpecialParmanentCard',
  'DocumentBasicResidentRegisterCard',
];

type Photo = 'document_image_front' | 'document_image_back' | 'document_image_self';

interface IdentityDraft {
  name: string;
  address: string;
  birthday?: string;
  documentId?: number;
}

/** The member's name, birthday and address, and photos of what proves them. */
export function SelfCertificationSelect() {
  const dispatch = useAppDispatch();
  const known = useAppSelector(myProfileSelector)?.birthday;
  const isSent = isWaiting(useAppSelector(latestStatusSelector) ?? null);
  const [draft] = useState(() => draftOf<IdentityDraft>('identity'));
  const { name = '', address = '' } = draft ?? {};
  const { control, getValues } = useForm({ defaultValues: { name, address } });
  const [chosenBirthday, setBirthday] = useState(draft?.birthday);
  const [document, chooseDocument] = useState(() =>
    Object.values(selfCertDocument).find(({ id }) => id === draft?.documentId),
  );
  const [photos, setPhotos] = useState<Partial<Record<Photo, string>>>({});
  const [open, setOpen] = useState<'birthday' | 'documents' | Photo>();
  const close = () => setOpen(undefined);
  const birthday = chosenBirthday ?? known;

  // Photos of documents are kept nowhere.
  useKeepDraft<IdentityDraft>(
    'identity',
    () => (isSent ? undefined : { ...getValues(), birthday: chosenBirthday, documentId: document?.id }),
    requestingSelector,
  );

  useEffect(() => {
    dispatch(fetchMyProfileRequested());
    dispatch(selfCertStatusRequested());
  }, [dispatch]);

  const keepPhoto =
    (target: Photo) =>
    ({ mime, data }: PickedImage) => {
      setPhotos((taken) => ({ ...taken, [target]: `data:${mime};base64,${data}` }));
      close();
    };
  const takeSelfie = () => openCamera(keepPhoto('document_image_self'), true, { facing: 'front' });
  const goOn = () => {
    const information = completed({ ...getValues(), birthday, ...photos }, document);
    if (!information) return showAlert(text('Unselected'));
    dispatch(keepInformation(information));
    navigateTo(RouteName.SelfCertificationConfirm);
  };
  const sides = document && sideNames(document);

  return (
    <StyledScreen>
      <StyledScroller keyboardShouldPersistTaps="handled">
        <StyledHeading>{text('InfoTitle')}</StyledHeading>
        <StyledFieldBox>
          <StyledLabel>{text('Name')}</StyledLabel>
          <StyledField
            control={control}
            name="name"
            placeholder={text('NameEx')}
            accessibilityLabel={text('Name')}
            autoComplete="name"
          />
          <StyledLabel>{text('Birthday')}</StyledLabel>
          <StyledChosen
            accessibilityLabel={[text('Birthday'), birthday].filter(Boolean).join(', ')}
            onPress={() => setOpen('birthday')}
          >
            <StyledDateText $isChosen={birthday !== undefined}>
              {birthday ?? text('BirthdayEx')}
            </StyledDateText>
          </StyledChosen>
          <StyledLabel>{text('Address')}</StyledLabel>
          <StyledField
            control={control}
            name="address"
            placeholder={text('AddressEx')}
            accessibilityLabel={text('Address')}
            autoComplete="street-address"
          />
          <StyledCaution>{text('CoutionText')}</StyledCaution>
        </StyledFieldBox>

        <StyledHeading>{text('DocumentTitle')}</StyledHeading>
        <StyledDocuments>
          <StyledBoxHeading>{text('DocumentListHeader')}</StyledBoxHeading>
          {accepted.map((name) => (
            <StyledBoxLine key={name}>{text(name)}</StyledBoxLine>
          ))}
          <StyledBoxHeading>{text('SelfieHeader')}</StyledBoxHeading>
          <StyledBoxLine>{text('SelfieCondition')}</StyledBoxLine>
          <StyledExample source={example} resizeMode="contain" />
          <StyledBoxLine>{text('SelfieCoution')}</StyledBoxLine>
        </StyledDocuments>

        <StyledRow
          accessibilityLabel={`${text('DocumentSelectionTitle')}, ${document?.name ?? text('SelectDocument')}`}
          onPress={() => setOpen('documents')}
        >
          <StyledRowLabel>{text('DocumentSelectionTitle')}</StyledRowLabel>
          <StyledDateText $isChosen={document !== undefined}>
            {document?.name ?? text('SelectDocument')}
          </StyledDateText>
          <StyledArrow source={arrowDown} />
        </StyledRow>
        {document && sides && (
          <>
            <PhotoRow
              label={text(sides.front)}
              isTaken={Boolean(photos.document_image_front)}
              onPress={() => setOpen('document_image_front')}
            />
            {hasBack(document) && (
              <PhotoRow
                label={text(sides.back)}
                isTaken={Boolean(photos.document_image_back)}
                onPress={() => setOpen('document_image_back')}
              />
            )}
            <PhotoRow
              label={text('SelfieSide')}
              isTaken={Boolean(photos.document_image_self)}
              onPress={() => void takeSelfie()}
            />
          </>
        )}
        <StyledFoot>
          <NextButton onPress={goOn}>{text('Confirm')}</NextButton>
          <StyledNote>{text('UploadCoution')}</StyledNote>
        </StyledFoot>
      </StyledScroller>

      <BottomPopUpModule
        isModalVisible={open === 'documents'}
        menuTitle={text('DocumentSelectionTitle')}
        marginTopPercentage={100}
        onCancelModalHandler={close}
      >
        <SelectableList
          selectableListDataType={SelectableListDataType.Registration}
          isSingleOption
          data={Object.values(selfCertDocument).map((one) => ({
            ...one,
            isSelected: one.id === document?.id,
          }))}
          onValueChange={chooseDocument}
          onDoneModalHandler={close}
        />
      </BottomPopUpModule>
      <BirthdayPicker
        isVisible={open === 'birthday'}
        birthday={birthday}
        onConfirm={(date) => {
          close();
          setBirthday(date);
        }}
        onCancel={close}
      />
      <IdentityVerificationCameraModal
        isVisible={open === 'document_image_front' || open === 'document_image_back'}
        onComplete={keepPhoto(open === 'document_image_back' ? open : 'document_image_front')}
        onClose={close}
      />
    </StyledScreen>
  );
}

export const SelfCertificationSelectOptions = flowHeader('selfCertification.selfCertification');
