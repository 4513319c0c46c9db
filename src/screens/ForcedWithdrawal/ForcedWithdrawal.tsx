import { BottomIndicator } from '@/components/BottomIndicator/BottomIndicator';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { authTokenSelector } from '@/features/login/selectors';
import { settings } from '@/platform/settings/settings';
import { siteOf } from '@/routes/serviceAddress';
import { useAppSelector } from '@/store/hooks';
import { WebView } from '@/widgets/WebView/WebView';

/** One page for members of all countries. */
const ForcedWithdrawalURI = `${siteOf(settings.MAIN_API_URL)}/webpages/forced_withdrawal`;

/** What a member sees whom the service has sent away. */
export const ForcedWithdrawal = () => (
  <SceneContainer testID="ForcedWithdrawalWrapper" style={{ flex: 1 }}>
    <WebView
      source={{ uri: ForcedWithdrawalURI }}
      authToken={useAppSelector(authTokenSelector)}
      showStateChangeBar={false}
      renderLoading={() => <BottomIndicator loading />}
    />
  </SceneContainer>
);
