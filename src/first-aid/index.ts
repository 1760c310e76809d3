/** Stands in the page itself, before all else, since it has to work when no other file comes. */
import { addMissingFunctions } from './missing-functions.ts';
import { hideNotice, showNotice } from './notice.ts';
import { cannotStart, started, watchStart } from './start-watch.ts';

const firstAid = { showNotice, hideNotice, started, cannotStart };

declare global {
  interface Window {
    firstAid: typeof firstAid;
  }
}

window.firstAid = firstAid;
addMissingFunctions();
watchStart();
