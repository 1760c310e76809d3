/** Goes into the build that the tests play. */
import { installDriver } from '../../src/driver.ts';

installDriver();
