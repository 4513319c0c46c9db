/** Each is empty where the device has none or doesn't give it away. */
export interface AdvertisingIds {
  idfa: string;
  idfv: string;
  adid: string;
  androidId: string;
}

export interface Device {
  os: 'ios' | 'android' | 'web';
  /** What the service is told; it knows phones only, so a browser counts as Android. */
  platformType: 'ios' | 'android';
  /** As a decimal to compare with, such as 14.5. */
  osVersion: number;
  /** As the system writes it, such as "17.4.1". */
  systemVersion: string;
  model: string;
  appVersion: string;
  /** Stays the same for as long as the client is installed. */
  uniqueId(): Promise<string>;
  advertisingIds(): Promise<AdvertisingIds>;
}
