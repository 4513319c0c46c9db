import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { AdvertisementsSchema, type AdsDictionary, type AdvType } from './records';

export const getAdvertisements = (token: string, advType: AdvType, country: Country) =>
  request({
    path: '/v1/others/get_advertisements',
    country,
    query: { auth_token: token, adv_type: advType },
  });

export const parseAdsDictionary = (ads: unknown): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(wire(ads)).map(([key, value]) => {
      const ad = wire(value);
      return [
        key,
        {
          image: ad.image,
          text: ad.text,
          link: ad.link,
          sex: ad.sex,
          ageCertification: ad.age_certification,
          paymentType: ad.payment_type,
          deviceType: ad.device_type,
          ageLimit: ad.age_limit,
          useExternalBrowser: ad.use_external_browser,
          pearUsersPermission: ad.pear_users_permission,
          disabledAutoRenew: ad.disabled_auto_renew,
          selfCertification: ad.self_certification,
          paymentRemaining: ad.payment_remaining,
          psStoreId: ad.ps_store_id,
          paymentStatusSoFar: ad.payment_status_so_far,
          registrationInflowSource: ad.registration_inflow_source,
          sortOrder: ad.sort_order,
        },
      ];
    }),
  );

/** Nothing when the reply is no proper one: then none of its advertisements is shown. */
export function parseSuccessResponse({
  data,
}: Pick<AxiosResponse<unknown>, 'data'>): AdsDictionary | undefined {
  const { result, message, ads } = wire(data);
  return parseRecord(AdvertisementsSchema, { result, message, ads: parseAdsDictionary(ads) })?.ads;
}
