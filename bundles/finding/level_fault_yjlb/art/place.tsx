/** A petrol station at the end of the day, where the road is long and the boss knows it. */
import { Forecourt, scene } from '#art';

export const station = scene(<Forecourt weather="evening" horizon={0.5} />);
