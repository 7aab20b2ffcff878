import type { Pictures } from '#tools/ui/drawing';
import { icon } from './icon';

/** Lies around the number of a place in a ranking. */
export const laurels = { 桂冠: icon('laurels') } satisfies Pictures;
