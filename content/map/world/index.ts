import { country } from './plans';
import { World } from './World';

/** The country that the game is played in. */
export const world = new World(country);
