/*
 * Draws the tags of the profile being edited as named tiles under a heading, with the tile for
 * adding in front. It only reads the store; changes are made on the screen that a press opens.
 */
import { myProfileSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';

import { StyledMediaSection } from './media/styles';
import { AddTile, Heading, MediaTile, Tiles } from './media/Tiles';

const edit = () => navigateTo(RouteName.EditAppealTag);

/** The tags that the member shows. Each press leads to all that there are. */
export function AppealTagView() {
  // While there is no profile this is undefined, and only the heading shows. An empty list is
  // different: it still brings the tile for adding.
  const genres = useAppSelector((state) => myProfileSelector(state)?.genres);
  return (
    <StyledMediaSection>
      <Heading title={t('appealTag.SettingTitle')} caption={t('appealTag.Caption')} />
      <Tiles>
        {genres && <AddTile name={t('appealTag.SettingTitle')} onPress={edit} />}
        {genres?.map(({ id, name, image }) => (
          <MediaTile key={id} isNamed name={name} source={{ uri: image }} onPress={edit} />
        ))}
      </Tiles>
    </StyledMediaSection>
  );
}
