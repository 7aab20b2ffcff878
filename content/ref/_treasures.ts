import type { Goods } from '#tools/ref/table';
import { forDiamonds, type Known } from './_worth';

/** Goods worth so many diamonds each. */
export const eachFor = (diamonds: number, names: readonly Known[]): Goods[] =>
    names.map((name) => forDiamonds(name, diamonds));
