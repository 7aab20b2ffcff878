/** Everything that makes a person's picture his own. */
export interface PersonLook {
    woman?: boolean;
    /** Grey hair and lines in the face. */
    old?: boolean;
    /** One of the dead: hollow eyes that glow, a torn mouth. */
    dead?: boolean;
    skin: string;
    hair: string;
    hairCut: HairCut;
    eyes: string;
    beard?: 'stubble' | 'full' | 'moustache' | 'goatee';
    marks?: readonly Mark[];
    gear?: readonly Gear[];
    clothes: Clothes;
    /** The main colour of the clothes, and that of bands, linings and badges. */
    cloth: string;
    accent: string;
}

export type HairCut =
    | 'crop'
    | 'swept'
    | 'messy'
    | 'mohawk'
    | 'bald'
    | 'tied'
    | 'bob'
    | 'long'
    | 'ponytail'
    | 'short'
    | 'braids';
export type Mark = 'scar' | 'paint' | 'patch' | 'plaster' | 'dirt' | 'mask';
export type Gear =
    | 'goggles'
    | 'glasses'
    | 'beret'
    | 'cap'
    | 'helmet'
    | 'hood'
    | 'headset'
    | 'mask'
    | 'visor'
    | 'bandana'
    | 'hardhat'
    | 'veil'
    | 'crown'
    | 'peaked'
    | 'headband'
    | 'ears'
    | 'scope';
export type Clothes = 'jacket' | 'armour' | 'coat' | 'uniform' | 'lab' | 'poncho' | 'overalls' | 'fur';
