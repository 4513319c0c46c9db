import { useCounters } from './useCounters';

/** What the service's sockets tell a member, whatever screen is open. Each subject has a hook of its own. */
export default function Listeners() {
  useCounters();
  return null;
}
