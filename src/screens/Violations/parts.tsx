/*
 * Supplies the pieces from which the report screens are built: the reported member, the list of
 * kinds, the link to the terms and the button that closes the report. The list hands a tapped kind
 * to its caller and leaves the next step to it, whereas the link and the button navigate by
 * themselves.
 */
import { StackActions, useNavigation } from '@react-navigation/native';

import arrow from '@assets/icons/arrow-right.webp';

import type { Gender } from '@/api/gender';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { HeaderTextButton } from '@/components/TextButton/HeaderTextButton';
import type { Violation } from '@/features/violations/records';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { unit } from '@/theme/theme';

import {
  StyledArrow,
  StyledMember,
  StyledName,
  StyledRow,
  StyledRows,
  StyledRowText,
  StyledRules,
  StyledRulesLink,
  StyledRulesText,
  StyledText,
} from './styles';

/**
 * Only userId must be there. Callers may have no profile at hand, so the portrait and the name
 * have to cope with missing values.
 */
interface ReportedProps {
  userId: number;
  name?: string | null;
  profileImageUrl?: string | null;
  gender?: Gender;
  age?: number | null;
}

const side = 28 * unit;

/** Whom the report is about. */
export const Reported = ({ name, profileImageUrl, ...member }: ReportedProps) => (
  <StyledMember>
    <Portrait {...member} imageUrl={{ uri: profileImageUrl }} side={side} />
    <StyledName numberOfLines={1} adjustsFontSizeToFit>
      {name}
    </StyledName>
  </StyledMember>
);

interface ReasonsProps {
  violations: readonly Violation[];
  onChoose: (violation: Violation) => void;
}

/**
 * Just the first row carries a testID, which lets a test tap a kind without knowing its id or its
 * name.
 */
export const Reasons = ({ violations, onChoose }: ReasonsProps) => (
  <StyledRows>
    {violations.map((violation, place) => (
      <StyledRow
        key={violation.id}
        testID={place === 0 ? 'FirstViolation' : undefined}
        onPress={() => onChoose(violation)}
      >
        <StyledRowText>{violation.name}</StyledRowText>
        <StyledArrow source={arrow} resizeMode="contain" />
      </StyledRow>
    ))}
  </StyledRows>
);

/** Leads to the terms of use. */
export const Rules = () => (
  <StyledRules>
    <StyledText>{t('violations.ClickHere')}</StyledText>
    <StyledRulesLink
      accessibilityRole="link"
      onPress={() => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.Rule })}
    >
      <StyledRulesText>{t('violations.TermsOfUse')}</StyledRulesText>
    </StyledRulesLink>
  </StyledRules>
);

/** Leaves the report from any depth, back to the screen that it was opened from. */
export function CloseReport() {
  const navigation = useNavigation();
  const close = () => {
    // Without a state the list of routes is empty, entry becomes -1 and a single screen is popped.
    const { routes = [] } = navigation.getState() ?? {};
    const entry = routes.findIndex(({ name }) => name === RouteName.Violations);
    // Removes the first Violations route and everything above it. With the routes Home, Profile,
    // Violations, ViolationsMenu, entry is 2 and 4 - 2 = 2 screens go, which leaves Profile on
    // top. If the stack holds no Violations route, only the current screen goes.
    navigation.dispatch(StackActions.pop(entry < 0 ? 1 : routes.length - entry));
  };
  return <HeaderTextButton text={t('violations.Close')} onPress={close} />;
}
