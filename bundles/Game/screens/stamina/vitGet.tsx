import { Node } from '#engine';
import { OfferDialog } from './offer-dialog.tsx';
import { question, vitGet as VitGet } from './vitGet.ts';

export default (
  <Node name="vitGet" size={[750, 1334]}>
    <VitGet />
    <OfferDialog title="补充体力" art="high-voltage" question={question} />
  </Node>
);
