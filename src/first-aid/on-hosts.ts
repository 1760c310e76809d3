/** What old phones lack is added before anything else runs. */
import { addMissingFunctions } from './missing-functions.ts';

addMissingFunctions();
