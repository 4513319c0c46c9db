/*
 * Decides whether a member may make appointments and offers the plan to those who may not. Only a
 * man marked as having no plan is held back; women, men with a plan and a viewer not yet known all
 * pass. The alert is controlled by its caller, which keeps the flag and hands in its setter. Both
 * buttons put the flag back, and confirming also opens the billing page.
 */
import { Gender } from '@/api/gender';
import { CommonAlert } from '@/components/CommonAlert/CommonAlert';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { t } from '@/localization/translate';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';

/** Men make appointments once they have a plan; until then this alert takes the place of the screens. */
export const mayMakeAppointments = (viewer: Partial<MyProfile> | undefined): boolean =>
  !(viewer?.gender === Gender.Man && viewer.noChargingMember);

export interface AppointmentAlertProps {
  showAppointmentAlert: boolean;
  setShowAppointmentAlert: (isShown: boolean) => void;
}

/** Offers the plan that appointments take. */
export const AppointmentAlert = ({
  showAppointmentAlert,
  setShowAppointmentAlert,
}: AppointmentAlertProps) => (
  <CommonAlert
    isOpen={showAppointmentAlert}
    alertHeader={t('mainUserProfile.alerts.showAppointment.Header')}
    alertBody={t('mainUserProfile.alerts.showAppointment.Body')}
    confirmText={t('common.SeeMore')}
    onConfirm={() => {
      // The flag has to be cleared here too, or the alert would still be open when the member
      // comes back from billing.
      setShowAppointmentAlert(false);
      openBilling(BillingWebPageDictionary.PurchaseNormalCharging, AccessFrom.MessageAppointment);
    }}
    dismissText={t('common.Close')}
    onDismiss={() => setShowAppointmentAlert(false)}
  />
);
