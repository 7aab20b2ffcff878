import { decorate } from './decorate';
import { world } from './index';
import { packWorld } from './packWorld';

/** The data files of the world map, by name. */
export default { world: packWorld(world), world_decorate: decorate(world) };
