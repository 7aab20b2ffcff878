/*
 * Joins the portrait looks of the living and the dead with a kit for each name, giving the record
 * of fighters that the figure drawing takes. outfitOf builds an outfit in three layers: colours
 * worked out from the look, then what DRESS adds for its clothes, then the kit, and a later layer
 * replaces an earlier one. The record is built once, when the module loads, and the two beasts
 * join it with no outfit at all.
 */
import { lit, mix } from '../color';
import type { Clothes, PersonLook } from '../portrait/look';
import { deadPeople, people } from '../portrait/people';
import type { Fighter } from './figure';
import type { Outfit } from './outfit';

/** What a figure has beyond what its portrait shows. */
type Kit = Pick<Outfit, 'fighting' | 'weapon'> & Partial<Outfit>;

/**
 * The key type comes from both portrait tables, so each name there needs a kit here. The cast in
 * heroFigures relies on this: without a kit the spread adds nothing, and the outfit would lack its
 * fighting and weapon.
 */
const kits: Record<keyof typeof people | keyof typeof deadPeople, Kit> = {
    sergeant: { fighting: 'shoot', weapon: 'gun', pack: '#7a6a4a' },
    secretary: { fighting: 'shoot', weapon: 'pistols', aura: '#ffd76a' },
    mechanic: { fighting: 'slash', weapon: 'key' },
    doctor: { fighting: 'slash', weapon: 'pliers' },
    biker: { fighting: 'slash', weapon: 'bat', bike: '#e0a02e', pack: '#e8c22e' },
    scout: { fighting: 'slash', weapon: 'flag', pack: '#5f7a5a' },
    commander: { fighting: 'slash', weapon: 'signal' },
    hunter: { fighting: 'shoot', weapon: 'bow' },
    sniper: { fighting: 'shoot', weapon: 'sniper', cape: '#4d5f50' },
    gambler: { fighting: 'slash', weapon: 'cards' },
    engineer: { fighting: 'slash', weapon: 'hookPole' },
    hacker: { fighting: 'slash', weapon: 'microphone' },
    driver: { fighting: 'slash', weapon: 'stopSign', bulk: 1.08 },
    nurse: { fighting: 'claw', weapon: 'paddles', pack: '#c9473a' },
    guardian: { fighting: 'slash', weapon: 'baton', shield: true, bulk: 1.16 },
    chemist: { fighting: 'shoot', weapon: 'sprayer', pack: '#8fc43a' },
    duchess: { fighting: 'slash', weapon: 'bottle' },
    blademaster: { fighting: 'slash', weapon: 'cleaver' },
    valkyrie: { fighting: 'slash', weapon: 'fireAxe', pack: '#c9a23a' },
    nightlord: { fighting: 'slash', weapon: 'scythe', cape: '#3a1c22', aura: '#ff4a34' },
    librarian: { fighting: 'slash', weapon: 'books' },
    wrecker: { fighting: 'slash', weapon: 'sledge', bulk: 1.18 },
    boxer: { fighting: 'claw', weapon: 'gloves', bulk: 1.04 },
    beekeeper: { fighting: 'slash', weapon: 'smoker' },
    chessmaster: { fighting: 'slash', weapon: 'fan', bulk: 1.06 },
    performer: { fighting: 'slash', weapon: 'spear', pennants: '#d9382c', tails: true },
    trooper: { fighting: 'slash', weapon: 'sabre', beast: 'horse' },
    grandmother: { fighting: 'claw', weapon: 'fists', frame: '#e0a02e', bulk: 1.1, aura: '#ffc24a' },
    zookeeper: { fighting: 'slash', weapon: 'whip', beast: 'tiger', aura: '#ffa04a' },
    stargazer: { fighting: 'slash', weapon: 'telescope', cape: '#1c2450', aura: '#7fd0ff' },

    wanderer: { fighting: 'claw', weapon: 'none', torn: true },
    watchman: { fighting: 'slash', weapon: 'blades', shield: true, bulk: 1.12 },
    bride: { fighting: 'claw', weapon: 'claws', tails: true },
    king: { fighting: 'slash', weapon: 'club', cape: '#7a1f1c', bulk: 1.35 },
};

/** What clothes look like on a figure. */
const DRESS: Record<Clothes, (look: PersonLook) => Partial<Outfit>> = {
    jacket: ({ cloth }) => ({ vest: lit(cloth, 0.08) }),
    armour: ({ cloth }) => ({ vest: mix(cloth, '#3b4148', 0.55), plates: '#7b868f' }),
    coat: () => ({ tails: true }),
    // The plates take the accent colour as it is, and person.ts paints them on both shoulders and
    // both knees.
    uniform: ({ accent }) => ({ plates: accent }),
    lab: ({ cloth }) => ({ tails: true, trousers: mix(cloth, '#3a444c', 0.75) }),
    poncho: ({ cloth }) => ({ poncho: cloth }),
    // This replaces the coat and trousers that outfitOf has already set, so chest and legs share
    // the cloth while the coat gets a colour made from the accent.
    overalls: ({ cloth, accent }) => ({ coat: mix(accent, '#a39a88', 0.62), vest: cloth, trousers: cloth }),
    fur: ({ accent }) => ({ collar: accent, tails: true }),
};

function outfitOf(look: PersonLook, kit: Kit): Outfit {
    const { skin, hair, cloth, accent, woman, dead, eyes } = look;
    // Order decides here. A woman starts with a bulk of 0.84, yet a kit that names 1.1 wins
    // because it is spread last. The head gear of 'none' has no effect on the drawing, since a set
    // portrait makes person.ts draw the head after it.
    return {
        head: 'none',
        skin,
        hair,
        coat: cloth,
        accent,
        portrait: look,
        bulk: woman ? 0.84 : 1,
        trousers: mix(cloth, '#23262c', 0.62),
        boots: dead ? mix(skin, '#2a2420', 0.5) : '#2a2420',
        ...(dead && { eyes }),
        ...DRESS[look.clothes](look),
        ...kit,
    };
}

/** Everybody who leads soldiers, by the name of his portrait, and the beasts. */
export const heroFigures: Record<string, Fighter> = {
    ...Object.fromEntries(
        Object.entries({ ...people, ...deadPeople }).map(([name, look]) => [
            name,
            outfitOf(look, kits[name as keyof typeof kits]),
        ]),
    ),
    licker: { beast: 'licker' },
    dragon: { beast: 'dragon' },
};
