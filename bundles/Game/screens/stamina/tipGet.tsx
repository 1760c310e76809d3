import { Node } from '#engine';
import { OfferDialog } from './offer-dialog.tsx';
import { tipGet as TipGet } from './tipGet.ts';

export default (
  <Node name="tipGet" size={[750, 1334]}>
    <TipGet />
    <OfferDialog title="补充提示" art="light-bulb" question="是否观看视频补充提示？" />
  </Node>
);
