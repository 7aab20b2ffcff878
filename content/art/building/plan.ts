import type { Ground } from '../solid/ground';
import type { Solids } from '../solid/solid';

/**
 * A building on its slab, which reaches from -80 to 80 on both axes; the street is at the lower sides.
 * `stage` grows from 0 to 3 with the building's level.
 */
export interface Plan {
    ground: Ground;
    solids(stage: number): Solids;
}
