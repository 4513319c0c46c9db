import { StartUpModal } from '@/widgets/StartUpModal/StartUpModal';

/** What may lie over the home. It's here once, for all of its lists. */
export const HomeOverlays = () => <StartUpModal />;
