/** Everything that makes a person's picture his own. */
export interface PersonLook {
    woman?: boolean;
    /** Grey hair and lines in the face. */
    old?: boolean;
    /** One of the dead: hollow eyes that glow, a torn mouth. */
    dead?: boolean;
    /** The eyes are closed, for the moment of a blink. */
    blinks?: boolean;
    skin: string;
    hair: string;
    hairCut: HairCut;
    eyes: string;
    beard?: 'stubble' | 'full' | 'long' | 'moustache' | 'goatee';
    marks?: readonly Mark[];
    /** What one knows the face by, whatever is on the head. */
    features?: Features;
    gear?: readonly Gear[];
    /** What his figure wears; for his portrait he dresses up. */
    clothes: Clothes;
    /** The main colour of the clothes, and that of bands, linings and badges. */
    cloth: string;
    accent: string;
}

export type HairCut =
    | 'bald'
    | 'crop'
    | 'short'
    | 'combed'
    | 'swept'
    | 'shaggy'
    | 'mohawk'
    | 'tied'
    | 'ponytail'
    | 'bun'
    | 'braids'
    | 'bob'
    | 'parted'
    | 'long';
export type Mark = 'scar' | 'paint' | 'patch' | 'plaster' | 'dirt' | 'mask';
export type Gear =
    | 'goggles'
    | 'glasses'
    | 'beret'
    | 'cap'
    | 'flatCap'
    | 'furCap'
    | 'hat'
    | 'helmet'
    | 'hood'
    | 'headset'
    | 'mask'
    | 'visor'
    | 'hardhat'
    | 'veil'
    | 'crown'
    | 'peaked'
    | 'headband'
    | 'ears'
    | 'scope';
export type Clothes = 'jacket' | 'armour' | 'coat' | 'uniform' | 'lab' | 'poncho' | 'overalls' | 'fur';

/** Measures of a face: 1 is the usual size, 0 the usual place. */
export interface Features {
    jaw?: number;
    cheeks?: number;
    /** The chin lies so much lower. */
    chin?: number;
    /** How wide and how far open the eyes are, how far apart, and how high their outer corners. */
    eyes?: { width?: number; open?: number; apart?: number; tilt?: number };
    /** Heavy or thin, raised, and drawn down to the nose (above 0) or up (below). */
    brows?: { weight?: number; lift?: number; frown?: number };
    nose?: { width?: number; length?: number; bent?: number };
    /** From a grim -1 to a merry 1; a smirk lifts one corner. */
    mouth?: { smile?: number; width?: number; lips?: number; smirk?: number; teeth?: boolean };
    tells?: readonly Tell[];
}

/** Small things that tell a story. */
export type Tell = 'freckles' | 'mole' | 'bags' | 'tear' | 'stripes' | 'toothpick' | 'earring' | 'hollow' | 'dimple';
