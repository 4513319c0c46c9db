import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { VisualTypeCountForWoman } from '@/features/editProfile/visualTypeCountForWoman';
import { MessagePlace } from '@/components/RegistrationStep/MessagePlace';
import { KarteView } from '@/features/karte/views';
import { updateMyProfileRequested } from '@/features/myProfile/actions';
import { SearchFilterOptionsId } from '@/features/searchFilter/records';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { isValid, isVisualTypeError } from './aboutYou';
import { Chips } from './Chips';
import { useDraft } from './drafts';
import { getMaster, useMaster } from './masters';
import { Section } from './Section';
import { StepFrame } from './StepFrame';
import { StyledError } from './styles';
import { useIsMan } from './useIsMan';

const max = VisualTypeCountForWoman;
const none: number[] = [];

/** In the order in which the member picked them. */
const toggled = (ids: number[], id: number) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/** Looks and character: a woman's own looks, or those that a man likes. */
export function AboutYouRegistration() {
  const dispatch = useAppDispatch();
  const isMan = useIsMan();
  const visualTypes = useMaster(SearchFilterOptionsId.TypeOfAppearance);
  const personalities = useMaster(SearchFilterOptionsId.Personality);
  const [visualTypeList = none, setVisualTypeList] = useDraft('visualTypeList');
  const [personalityList = none, setPersonalityList] = useDraft('personalityList');
  useKarteTracking(
    isMan
      ? KarteView.registerationFavoriteAppearencePersonality
      : KarteView.registerationSelfAppearencePersonality,
  );

  return (
    <StepFrame
      title={t('profileRegistration.aboutYouRegistration.Title')}
      isComplete={isValid(isMan, visualTypeList, personalityList)}
      onSave={() => dispatch(updateMyProfileRequested({ visualTypeList, personalityList }))}
    >
      <Section
        label={
          isMan
            ? t('profileRegistration.aboutYouRegistration.YourFavoriteType')
            : t('profileRegistration.aboutYouRegistration.YourAppearance', { max })
        }
      >
        {visualTypes.isMissing ? (
          <MissingOptions {...visualTypes.missing} />
        ) : (
          <Chips
            entries={getMaster(visualTypes.master)}
            selectedIds={visualTypeList}
            onPress={(id) => setVisualTypeList(toggled(visualTypeList, id))}
          />
        )}
        <MessagePlace>
          {isVisualTypeError(isMan, visualTypeList) && (
            <StyledError>
              {t('profileRegistration.aboutYouRegistration.VisualTypeError', { max })}
            </StyledError>
          )}
        </MessagePlace>
      </Section>
      <Section label={t('profileRegistration.aboutYouRegistration.Personality')}>
        {personalities.isMissing ? (
          <MissingOptions {...personalities.missing} />
        ) : (
          <Chips
            entries={getMaster(personalities.master)}
            selectedIds={personalityList}
            onPress={(id) => setPersonalityList(toggled(personalityList, id))}
          />
        )}
      </Section>
    </StepFrame>
  );
}
