import { hasUrlInRemoteNotification, sendFCMTokenToKarte } from '@/features/karte/pushes';
import { storeDeviceTokenRequest, updateDeviceTokenRequested } from '@/features/pushNotification/actions';
import { t } from '@/localization/translate';
import { device } from '@/platform/device/device';
import { push } from '@/platform/push/push';
import { dispatch } from '@/store/instance';

import { openUnasked } from './incomingLinks';

const linkIn = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

/** Pushes of the service: this phone's address goes to it, and a tap opens what the push is about. */
export function startNotifications(): void {
  push.start({ channelName: t('androidChannel.defaultChannel') });
  push.onToken((token) => {
    dispatch(updateDeviceTokenRequested(token));
    dispatch(storeDeviceTokenRequest(token));
    void sendFCMTokenToKarte();
  });
  push.onReceived(({ data }) => {
    const url = linkIn(data.url);
    if (url && device.os === 'ios') openUnasked(url);
  });
  push.onTapped(({ data }) => {
    // What came while the client was away was never received, only tapped.
    const link =
      linkIn(data.push_link) ??
      (device.os === 'ios' ? linkIn(data.url) : undefined) ??
      hasUrlInRemoteNotification(data);
    if (link) openUnasked(link);
  });
}
