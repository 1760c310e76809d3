/** Goes into the build that the tests play. */
import { installDriver } from '../../src/driver.ts';
import '../browser/player.ts';

installDriver();
