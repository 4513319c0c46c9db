/*
 * Draws a scrolling list of safety panels, chosen by the member's own gender. The gender and a
 * panel's number together name its texts and its picture, while the badge decides which mark
 * appears between picture and description. Pressing a panel's button opens its link.
 */
import plus from '@assets/images/safety_center/quorel_plus.webp';

import { Gender } from '@/api/gender';
import { balanced } from '@/components/balanced';
import { NextButton } from '@/components/NextButton/NextButton';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { openContentLink } from '@/routes/openContentLink';
import { staticPicture } from '@/routes/staticPicture';
import { useAppSelector } from '@/store/hooks';

import { panelsOf, type Panel } from './panels';
import {
  buttonStyle,
  content,
  StyledBadge,
  StyledDescription,
  StyledPanel,
  StyledPicture,
  StyledPlus,
  StyledScene,
} from './styles';

interface SafetyCenterPanelProps extends Panel {
  /**
   * Has to be a key of the panel lists, since the same word picks the list, begins the text keys
   * and, in lower case, goes into the picture's name.
   */
  gender: keyof typeof panelsOf;
}

/** One way to feel safe, and the way to it. */
function SafetyCenterPanel({ gender, number, link, badge }: SafetyCenterPanelProps) {
  // For gender "Male", number "01" and part "Link" the key is "safetyCenter.MalePanel01Link", so
  // each panel needs both a Description and a Link text.
  const text = (part: string) => t(`safetyCenter.${gender}Panel${number}${part}`);
  return (
    <StyledPanel>
      <StyledPicture
        source={staticPicture('safety_center', `safety_center_${gender.toLowerCase()}_${number}`)}
        resizeMode="cover"
      />
      {badge === 'QuorelPlusOnly' && <StyledPlus source={plus} resizeMode="contain" />}
      {(badge === 'GoldOnly' || badge === 'VipOnly') && (
        <StyledBadge $isGold={badge === 'GoldOnly'}>{t(`safetyCenter.${badge}`)}</StyledBadge>
      )}
      <StyledDescription {...balanced}>{text('Description')}</StyledDescription>
      <NextButton style={buttonStyle} onPress={() => void openContentLink(link)}>
        {text('Link')}
      </NextButton>
    </StyledPanel>
  );
}

/** What the client does for its members' safety. */
export function SafetyCenter() {
  // Everything but Gender.Man gets the female list, a profile without a gender included.
  const gender = useAppSelector(myProfileGenderSelector) === Gender.Man ? 'Male' : 'Female';
  return (
    <StyledScene contentContainerStyle={content}>
      {panelsOf[gender].map((panel) => (
        <SafetyCenterPanel key={panel.number} gender={gender} {...panel} />
      ))}
    </StyledScene>
  );
}

export const SafetyCenterOptions = settingsFormOptions('safetyCenter.ScreenHeaderName');
