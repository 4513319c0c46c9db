import { Gender } from '@/api/gender';
import { linkPath } from '@/routes/linkPath';
import { openContentLink } from '@/routes/openContentLink';
import { RouteName } from '@/routes/routeName';
import { deepLinkScheme } from '@/routes/serviceAddress';

import type { MissionRecord } from './records';

/** Opens what a mission is about. One without a link is about members whom one can like. */
export function missionLink(gender: Gender | null | undefined, { link }: MissionRecord): Promise<void> {
  const members =
    linkPath[gender === Gender.Man ? RouteName.SearchResultWomanRecommended : RouteName.SearchResultMan];
  return openContentLink(link || deepLinkScheme + members.deepLink);
}
