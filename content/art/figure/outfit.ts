import type { PersonLook } from '../portrait/look';
import type { beasts } from './beast';
import type { PairOfWeapons, SingleWeapon } from './heroWeapons';
import type { Fighting } from './pose';

export type HeadGear = 'helmet' | 'hood' | 'goggles' | 'none';
export type Weapon = 'rifle' | 'crossbow' | 'machete' | 'claws' | 'blades' | 'none' | SingleWeapon | PairOfWeapons;

/** What a figure wears and carries. */
export interface Outfit {
    fighting: Fighting;
    weapon: Weapon;
    head: HeadGear;
    skin: string;
    hair: string;
    coat: string;
    trousers: string;
    boots: string;
    /** Armour over the chest. */
    vest?: string;
    /** Scarf, bands and marks. */
    accent: string;
    /** Light in the eyes. */
    eyes?: string;
    cape?: string;
    /** Shoulder plates, knee plates, a pack. */
    plates?: string;
    /** What he carries on his back. */
    pack?: string;
    /** The skirts of a long coat. */
    tails?: boolean;
    /** Torn clothes over bare ribs. */
    torn?: boolean;
    /** Bone spikes along the back. */
    spikes?: boolean;
    /** Rides a motorbike of this colour. */
    bike?: string;
    /** Rides an animal. */
    beast?: keyof typeof beasts;
    /** Somebody with a portrait: his head is drawn after it. */
    portrait?: PersonLook;
    /** Hangs over the shoulders, with a hem in the second colour. */
    poncho?: string;
    /** A fur collar. */
    collar?: string;
    /** Four pennants on the back. */
    pennants?: string;
    /** Carries a shield on the left arm. */
    shield?: true;
    /** A frame of metal that lifts for him. */
    frame?: string;
    /** Light about him, for those whom everybody wants. */
    aura?: string;
    /** Width of the body, 1 for a trained man. */
    bulk?: number;
}
