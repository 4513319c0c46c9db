import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { balanced } from '@/components/balanced';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';

import { RestrictionType, restrictionTypeSelector } from './restrictionType';
import { StyledButton, StyledCaption, StyledCard, StyledTitle } from './styles';

const waysOut: Partial<Record<string, RouteName & `${string}CertificationNavigator`>> = {
  [RestrictionType.ageCertificationRequired]: RouteName.AgeCertificationNavigator,
  [RestrictionType.selfCertificationRequired]: RouteName.SelfCertificationNavigator,
};
const known: readonly string[] = Object.values(RestrictionType);

/**
 * Tells a member whom the service restricts what to do about it. It lies within the screen that it stands in, each
 * time that one is opened: the way to other screens stays free.
 */
export function Restriction() {
  const isFocused = useIsFocused();
  const type = useAppSelector(restrictionTypeSelector);
  const reason = isFocused && type;
  const [read, setRead] = useState<typeof reason>(false);
  if (read && read !== reason) setRead(false);
  if (!type) return null;

  const text = (name: string) => t(`restriction.alert.${known.includes(type) ? type : 'other'}.${name}`);
  const wayOut = waysOut[type];
  return (
    <FadeModal place="stack" isVisible={isFocused && read !== type} name={text('Title')}>
      <StyledCard>
        <StyledTitle {...balanced}>{text('Title')}</StyledTitle>
        <StyledCaption {...balanced}>{text('Caption')}</StyledCaption>
        {type !== RestrictionType.Pending && (
          <StyledButton onPress={() => (wayOut ? navigateTo(wayOut) : setRead(type))}>
            {text('Button')}
          </StyledButton>
        )}
      </StyledCard>
    </FadeModal>
  );
}
