import { useNavigation } from '@react-navigation/native';
import { Fragment, useEffect } from 'react';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { flowHeader } from '@/components/GoBackCloseButton/flowHeader';
import { KarteEvent } from '@/features/karte/events';
import { Karte } from '@/features/karte/karte';
import { keepInformation, uploadRequested } from '@/features/selfCertification/actions';
import { informationSelector, requestingSelector } from '@/features/selfCertification/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useSentAlert } from '@/widgets/ReviewedScreen/useSentAlert';

import {
  StyledBack,
  StyledBackText,
  StyledButtons,
  StyledConfirmHeader,
  StyledFieldBox,
  StyledHeading,
  StyledLabel,
  StyledNote,
  StyledPhoto,
  StyledScreen,
  StyledScroller,
  StyledSend,
  StyledValue,
} from './styles';

const text = (name: string) => t(`selfCertification.${name}`);

/** The member looks at everything once more, and sends it. */
export function SelfCertificationConfirm() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const information = useAppSelector(informationSelector);
  const isSending = useAppSelector(requestingSelector);
  const tellSent = useSentAlert('selfCertification.updateDocumentAlert');
  useEffect(() => () => void dispatch(keepInformation()), [dispatch]);
  if (!information) return null;

  const send = () =>
    dispatch(
      uploadRequested(information, () => {
        tellSent();
        Karte.track(KarteEvent.sendSelfConfirmed);
      }),
    );
  const texts = [
    ['Name', information.name],
    ['Birthday', information.birthday],
    ['Address', information.address],
  ] as const;
  const photos = [
    ['Front', information.document_image_front],
    ['Back', information.document_image_back],
    ['Selfie', information.document_image_self],
  ] as const;

  return (
    <StyledScreen>
      <StyledScroller>
        <StyledConfirmHeader>{text('ConfirmHeader')}</StyledConfirmHeader>
        <StyledHeading>{text('InfoTitle')}</StyledHeading>
        <StyledFieldBox>
          {texts.map(([label, value]) => (
            <Fragment key={label}>
              <StyledLabel>{text(label)}</StyledLabel>
              <StyledValue>{value}</StyledValue>
            </Fragment>
          ))}
        </StyledFieldBox>
        <StyledHeading>{text('InfoTitle')}</StyledHeading>
        <StyledFieldBox>
          {photos.map(([label, uri]) =>
            uri ? (
              <Fragment key={label}>
                <StyledLabel>{text(label)}</StyledLabel>
                <StyledPhoto source={{ uri }} accessibilityLabel={text(label)} resizeMode="contain" />
              </Fragment>
            ) : null,
          )}
          <StyledNote>{text('ConfirmCoution')}</StyledNote>
          <StyledButtons>
            <StyledBack onPress={() => navigation.goBack()}>
              <StyledBackText>{text('GoBack')}</StyledBackText>
            </StyledBack>
            <StyledSend onPress={send}>{text('Send')}</StyledSend>
          </StyledButtons>
        </StyledFieldBox>
      </StyledScroller>
      <DarkIndicator loading={isSending} />
    </StyledScreen>
  );
}

export const SelfCertificationConfirmOptions = flowHeader('selfCertification.selfCertification');
