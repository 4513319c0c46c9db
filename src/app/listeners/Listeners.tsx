import { useReminingCountDown } from '@/features/unlimitedFreeLike/useReminingCountDown';

import { RecordingCaptured } from './RecordingCaptured';
import { useCallsWebSocket } from './useCallsWebSocket';
import { useCounters } from './useCounters';
import { useDetectScreenshot } from './useDetectScreenshot';
import { useEmergencyNotices } from './useEmergencyNotices';
import { useStartLiveWebSocket } from './useStartLiveWebSocket';

/** What goes on for a member whatever screen is open: the service's sockets, clocks. Each subject has its own hook. */
export default function Listeners() {
  useReminingCountDown();
  useCounters();
  useCallsWebSocket();
  useStartLiveWebSocket();
  useDetectScreenshot();
  useEmergencyNotices();
  return <RecordingCaptured />;
}
