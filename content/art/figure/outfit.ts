import type { Fighting } from './pose';

export type HeadGear = 'helmet' | 'hood' | 'goggles' | 'none';
export type Weapon = 'rifle' | 'crossbow' | 'machete' | 'claws' | 'blades' | 'none';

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
    /** Width of the body, 1 for a trained man. */
    bulk?: number;
}
