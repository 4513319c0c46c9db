import { Gender } from '@/api/gender';
import { navigateTo } from '@/routes/navigateTo';
import { openContentLink } from '@/routes/openContentLink';
import { RouteName } from '@/routes/routeName';

import type { MissionRecord } from './records';

/** Opens what a mission is about. One without a link is about members whom one can like: those recommended. */
export async function missionLink(gender: Gender | null | undefined, { link }: MissionRecord): Promise<void> {
  if (link) return openContentLink(link);
  const isMan = gender === Gender.Man;
  return navigateTo(isMan ? RouteName.SearchResultWomanRecommended : RouteName.SearchResultManRecommended);
}
