import { Dialog } from '#art/parts';
import { AboveAd } from './above-ad.ts';

/** Above and below: the cross lies so far under the panel. */
const BESIDE_PANEL = 236;

/** For popups over the home screen, whose banner stays: between the host's menu and the banner, where need be smaller. */
export const DialogAboveAd = ({ children, ...dialog }: Parameters<typeof Dialog>[0]) => (
  <Dialog {...dialog}>
    <AboveAd belowNotch needs={dialog.size[1] + BESIDE_PANEL} />
    {children}
  </Dialog>
);
