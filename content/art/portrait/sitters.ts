/*
 * Describes every sitter as a function from his look to strings of SVG, kept in one table for
 * heroes and one for the others. figure() in the portrait calls it for the person and paints
 * behind, wears and holds in that order, with the head between the last two; placeOf() calls a
 * hero's function again for place, lamp and mirror. Inside a string joined with plus, what comes
 * later covers what came before. Positions of the person count from a zero point that figure()
 * puts at 294, 306 and enlarges 1.2 times, while places use the units of the 600 by 720 picture.
 */
import { group, path, rect } from '../svg';
import * as wear from './clothes';
import { arm, boxingGlove, fist } from './hands';
import type { PersonLook } from './look';
import type { deadPeople, people, townspeople } from './people';
import * as place from './place';
import * as thing from './things';

/** How somebody sits for his picture: towards which lamp, in what, with what in his hand, and where. */
export interface Sitter {
    /** His lamp, beside him at the left, and its colour. */
    lamp: place.Lamp;
    /** Looks to the right instead: all of it is drawn as in a mirror. */
    mirror?: true;
    /** Degrees by which the head leans away from the lamp. */
    tilt?: number;
    /** Width of the shoulders, 1 for a trained man, and how much deeper the head sits between them. */
    width?: number;
    /**
     * figure() moves neck and clothes by low - 12, and positive is down: without a value they go
     * up 12, with 12 they stay as drawn, with 16 they go down 4. Head, hand and what is behind
     * don't move with them.
     */
    low?: number;
    /** The light around his outline, where it isn't that of his quality. */
    rim?: string;
    /**
     * Painted first and neither tilted nor widened with the body. Icons from head() leave it out,
     * so nothing that must be seen there belongs here.
     */
    behind?: string;
    /**
     * Painted over the neck and under the face. It turns against the head by 0.7 of the tilt, and
     * it is stretched by the width.
     */
    wears: string;
    /**
     * Painted over face and clothes but under the night and the light of the lamp. Like the things
     * behind, it is left out of icons and doesn't follow the shoulders.
     */
    holds?: string;
}

/** Heroes are seen where they are at home. */
interface AtHome extends Sitter {
    /**
     * Framed apart from the person, with the same lamp, and mirrored together with him. The type
     * demands it of each hero, because card() and home() read it.
     */
    place: string;
}

/**
 * Sizes first, then turns, then moves, so the content's own zero point lands exactly on x, y. With
 * -140, 180, a turn of -10 and size 1.22, a point at 10, 0 becomes 12.2, 0 and ends near -128,
 * 177.9.
 */
const put = (x: number, y: number, turn: number, content: string, size = 1): string =>
    group(`transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"`, content);
const { GOLD } = wear;
/** The cold light in which the dead are met. */
const dead = { lamp: [-200, -60, '#a8ff9a'], tilt: 7, rim: '#8affa0' } satisfies Partial<Sitter>;

/** Who they are tells what they hold. */
export const heroSitters: Record<keyof typeof people, (look: PersonLook) => AtHome> = {
    // The lamp at -176, 56 stands at 82.8, 373.2 in the picture: 294 - 1.2 * 176 and 306 + 1.2 *
    // 56.
    engineer: (look) => ({
        lamp: [-176, 56, '#ffd37a'],
        tilt: 5,
        wears: wear.body('#8e9a98') + wear.overalls('#b8843c') + wear.hose('#e8752c'),
        holds: arm(look, { sleeve: '#8e9a98', at: [-170, 168] }, thing.cageLamp),
        place: place.tower(-20, 250, 110, '#14302c', 3) + place.tower(470, 110, 150, '#122a2a', 4) + place.pylon,
    }),
    // Numbers are written as if the lamp stood at the left, and the mirror comes last. The box at
    // 166 is drawn at 493.2 and seen at 600 - 493.2 = 106.8.
    biker: (look) => ({
        lamp: [-170, 60, '#ffd890'],
        mirror: true,
        tilt: -5,
        behind: put(166, 10, 5, thing.hotBox),
        wears:
            wear.body('#4a4048') +
            wear.shirt('#2c2a32') +
            wear.bands('#ffd23a', '#c8902a') +
            wear.collar('#4a4048', look.accent),
        holds: arm(look, { sleeve: '#4a4048', at: [-164, 176], lean: -9 }, thing.phone),
        place:
            place.tower(-30, 130, 130, '#14302c', 5) +
            place.tower(480, 210, 140, '#122a2a', 6) +
            place.trafficLight(130, '#4fe07a') +
            place.trails('#ff6a3a'),
    }),
    // The neckerchief comes after collar and strap so that it lies on both.
    driver: (look) => ({
        lamp: [-170, -120, '#ffe0a0'],
        tilt: 5,
        wears:
            wear.body('#8a5438') +
            wear.collar('#8a5438') +
            wear.strap('#5a3420') +
            wear.neckerchief('#d8402c') +
            wear.patch(120, 250, '#7a8a5a'),
        holds: arm(look, { sleeve: '#8a5438', at: [-170, 170], lean: -1 }, thing.busStop),
        place: place.insideBus,
    }),
    // A negative tilt leans the head towards the lamp. The mirror turns lamp and head alike, so
    // that holds here too.
    librarian: (look) => ({
        lamp: [-200, -80, '#ffd08a'],
        mirror: true,
        tilt: -6,
        wears: wear.body('#8a6450') + wear.scarf('#d8c49a') + wear.patch(128, 262, '#5a9a7a'),
        holds: arm(look, { sleeve: '#8a6450', at: [-176, 212], lean: 3 }, thing.books),
        place: place.bookshelves,
    }),

    // The tank stands at the right because lamp and lance take the left.
    chemist: (look) => ({
        lamp: [-190, 40, '#c8ff6a'],
        tilt: -4,
        behind: put(176, 60, 6, thing.tank),
        wears:
            wear.body('#d0d8c8') +
            wear.shirt('#3a4a42') +
            wear.collar('#d0d8c8', '#8fc43a') +
            wear.badge('rat', -92, 262, 62, '#4a6a2a'),
        holds: arm(look, { sleeve: '#d0d8c8', glove: '#5aa03a', at: [-166, 172], lean: -5 }, thing.sprayLance),
        place: place.stairwell,
    }),
    // The pocket is a faint shadow whose upper edge is at 236. The three strokes start inside it
    // at 262 and end 14, 18 and 10 above that edge, so they must move with it and be painted after
    // it.
    doctor: (look) => ({
        lamp: [-150, -210, '#fff4d8'],
        tilt: 4,
        low: 8,
        wears:
            wear.body('#e8ece8') +
            wear.shirt('#3c5a66') +
            wear.tie('#2f8a8a') +
            wear.collar('#eef2ee') +
            rect(106, 236, 58, 62, { fill: '#00000018', round: 4 }) +
            path('M120 262V222M136 262V218M148 262V226', { stroke: '#d8402c', width: 5 }),
        holds: arm(look, { sleeve: '#e8ece8', at: [-164, 168], lean: -3 }, thing.pliers),
        place: place.surgery,
    }),
    // The fur follows the strap to cover its upper end. The moon at 420 appears at 180 once
    // mirrored.
    hunter: (look) => ({
        lamp: [-220, 250, '#ff9a4a'],
        mirror: true,
        tilt: -3,
        width: 1.06,
        low: 10,
        behind: put(172, 40, 9, thing.rifle),
        wears: wear.body('#7a5a42') + wear.strap('#4a2e1e', [110, 160], [-60, 390]) + wear.fur('#b89a70'),
        holds: arm(
            look,
            { sleeve: '#7a5a42', glove: '#8a5a34', at: [-172, 150], turn: -78, from: [-226, 370] },
            thing.wolfTrap,
        ),
        place: place.moon(420, 110, 54) + place.firs,
    }),
    // Both straps end at 390, which is below the picture: 306 + 1.2 * (390 - 12) is about 760 of
    // 720 before the slight turn. A shorter strap could show its cut end. The scarf comes last to
    // lie over their tops.
    scout: (look) => ({
        lamp: [-230, -40, '#ffb060'],
        mirror: true,
        tilt: 4,
        behind: put(30, 122, -3, thing.rolledMat, 1.12),
        wears:
            wear.body('#7a8454') +
            wear.strap('#4a3a28', [-92, 146], [-70, 390], 26) +
            wear.strap('#4a3a28', [122, 146], [130, 390], 26) +
            wear.scarf('#e8863a'),
        holds: arm(look, { sleeve: '#7a8454', at: [-172, 176], lean: -3 }, thing.pennant),
        place: place.peaks + place.followers,
    }),
    // The width stretches only neck and clothes, so the arm gets a size of its own to match.
    wrecker: (look) => ({
        lamp: [-180, -160, '#ffe0a8'],
        tilt: 3,
        width: 1.08,
        low: 12,
        wears: wear.body('#9a9488') + wear.vest('#f08a2c', '#fff0a0') + wear.scratches(10, 280),
        holds: arm(look, { sleeve: '#9a9488', at: [-156, 180], size: 1.1, lean: -2 }, thing.sledge),
        place: place.halfHouse,
    }),

    // Five tools side by side, 18 apart from -20 to 52. The remainder by 3 sets their tops at 256,
    // 248, 240, 256 and 248, so they don't stand in one line.
    mechanic: (look) => ({
        lamp: [-170, 20, '#ffd080'],
        tilt: -5,
        wears:
            wear.body('#b8a0c8') +
            wear.overalls('#4f7a9a') +
            [0, 1, 2, 3, 4]
                .map((i) => rect(-20 + i * 18, 256 - (i % 3) * 8, 7, 54, { fill: '#dfe8ee', round: 3 }))
                .join(''),
        holds: arm(look, { sleeve: '#b8a0c8', at: [-142, 96], turn: -70, from: [-206, 350] }, thing.keyRing(1.05)),
        place: place.shutter,
    }),
    // The mug is shifted inside what the hand holds, so a new place for the arm takes it along.
    sergeant: (look) => ({
        lamp: [-240, 40, '#ffb070'],
        tilt: 4,
        width: 1.06,
        low: 10,
        behind: put(160, 80, 24, thing.barrier),
        wears:
            wear.body('#707a58') +
            wear.shirt('#4a5040') +
            wear.collar('#7a8460', GOLD) +
            wear.buttons(GOLD, [-50, 262], [-46, 318]) +
            wear.strap('#6a4428', [130, 160], [-40, 390], 30),
        holds: arm(look, { sleeve: '#707a58', at: [-136, 178], other: true }, put(-44, 20, 0, thing.mug)),
        place: place.bridge,
    }),
    // The bow tie goes on top of the collar, whereas the doctor's long tie goes under his.
    gambler: (look) => ({
        lamp: [-180, -140, '#ffe0a0'],
        tilt: -6,
        wears:
            wear.body('#6a3c54') +
            wear.shirt('#e0b04a') +
            wear.collar('#6a3c54', GOLD) +
            wear.bowTie('#d8342a') +
            wear.buttons(GOLD, [22, 230], [24, 270], [24, 310]),
        holds: arm(look, { sleeve: '#6a3c54', cuff: '#f4ece4', at: [-150, 184], lean: 4 }, thing.cards),
        place: place.cardRoom,
    }),
    // The stone hangs at 16, halfway between the chain's ends at -34 and 66. Move one and the
    // other must follow.
    duchess: (look) => ({
        lamp: [-166, 0, '#ff9a3a'],
        tilt: 7,
        wears:
            wear.body('#584060') +
            wear.shirt('#a82a5a') +
            wear.fur('#d0c4ac') +
            wear.chain(GOLD, [-34, 128], [66, 122], 74) +
            wear.stone(16, 190, '#9a4af0'),
        holds: arm(look, { sleeve: '#584060', cuff: '#e8dccc', at: [-156, 180], lean: -5 }, thing.burningBottle),
        place: place.bar,
    }),
    // His gloves replace the arms, so the look isn't needed. The right one is flipped inside
    // put(), before it is turned and moved, and therefore still lands at 166, 196.
    boxer: () => ({
        lamp: [-160, -220, '#ffe0b0'],
        tilt: -4,
        width: 1.08,
        low: 12,
        wears: wear.body('#7a4a3c') + wear.hoodDown('#7a4a3c'),
        holds:
            put(-140, 180, -10, boxingGlove('#e0402c'), 1.22) +
            put(166, 196, 10, group('transform="scale(-1 1)"', boxingGlove('#e0402c')), 1.18),
        place: place.ring,
    }),
    // Bees are split between the two layers: three can be covered by him, two fly in front.
    beekeeper: (look) => ({
        lamp: [-190, 20, '#ffd860'],
        tilt: 6,
        behind: wear.veilBehind + thing.bee(-210, -120, 12) + thing.bee(-120, -200, -14) + thing.bee(186, -170, 10),
        wears:
            wear.body('#efe4c4') +
            wear.collar('#f4ead0') +
            wear.badge('honeycomb', 118, 262, 66, '#e09a2a') +
            wear.patch(-84, 286, '#e0a84a'),
        holds:
            arm(look, { sleeve: '#efe4c4', glove: '#fffaf0', at: [-156, 174], lean: -5 }, thing.honeycomb) +
            thing.bee(-96, 2, 20) +
            thing.bee(206, 30, -12),
        place: place.hives,
    }),

    // The arm with the wheel is painted second and covers the other wherever they meet.
    nurse: (look) => ({
        lamp: [-200, -60, '#ff8a5a'],
        tilt: -4,
        wears: wear.body('#e4eaee') + wear.shirt('#3f8a8a') + wear.collar('#eef4f6', '#d8402c') + wear.stethoscope,
        holds:
            arm(look, { sleeve: '#e4eaee', at: [196, 96], from: [256, 340], lean: 8, other: true }, thing.clamp) +
            arm(look, { sleeve: '#e4eaee', at: [-196, 216], from: [-236, 420] }, thing.steeringWheel),
        place: place.redLights,
    }),
    // Here put() neither moves nor turns the gauge; it just shrinks it around its zero point.
    sniper: (look) => ({
        lamp: [-220, -120, '#ffc890'],
        mirror: true,
        tilt: 4,
        behind: put(186, 20, 8, thing.scopedRifle, 1.15),
        wears: wear.body('#64785f') + wear.scarf('#a8c85a') + wear.patch(124, 272, '#8aa07a'),
        holds: arm(look, { sleeve: '#64785f', at: [-172, 178], lean: 1 }, put(0, 0, 0, thing.windGauge, 0.86)),
        place: place.mast,
    }),
    // The lamp itself is outside the picture, at 294 - 300 = -6 before the mirror. Its halo of 280
    // * 1.2 = 336 still reaches well into it.
    valkyrie: (look) => ({
        lamp: [-250, 200, '#ff7a2a'],
        mirror: true,
        tilt: -3,
        wears:
            wear.body('#8a6a50') +
            wear.shirt('#3a3a40') +
            wear.collar('#8a6a50', '#ffd23a') +
            wear.bands('#f4f4ee', '#ffd23a') +
            wear.shoulder('#d83a2a', '#ffe0a0'),
        holds: arm(look, { sleeve: '#8a6a50', glove: '#7a4a2c', at: [-150, 186], lean: 5 }, thing.fireAxe),
        place: place.tower(-20, 60, 130, '#3a1418', 8) + place.tower(470, 130, 150, '#3a1418', 9) + place.fires,
    }),
    // The raised arm at the right holds nothing. The lights come last in the place, or the towers
    // would cover them.
    hacker: (look) => ({
        lamp: [-130, 80, '#ff5a4a'],
        tilt: -6,
        wears:
            wear.body('#4a566c') +
            wear.shirt('#2c3440') +
            wear.collar('#56637a', look.accent) +
            wear.badge('sound-waves', -96, 262, 62, look.accent),
        holds:
            arm(look, { sleeve: '#4a566c', at: [116, 36], from: [236, 330], other: true }) +
            arm(look, { sleeve: '#4a566c', at: [-152, 190], lean: 9 }, thing.microphone),
        place:
            place.tower(-30, 230, 130, '#1c1a38', 10) +
            place.tower(120, 300, 110, '#2a2040', 11) +
            place.tower(500, 250, 130, '#1c1a38', 12) +
            place.radioMast +
            place.lights(3, '#6ac8c0', '#ff9a5a', '#e05a6a'),
    }),
    // The cage stays upright while the head tilts, since it isn't part of the tilted groups.
    chessmaster: (look) => ({
        lamp: [-190, 40, '#ffd080'],
        tilt: 5,
        low: 12,
        behind: put(176, -20, 0, thing.birdCage),
        wears: wear.body('#3f5a4c') + wear.knots(GOLD),
        holds: arm(look, { sleeve: '#3f5a4c', cuff: '#e8e0d0', at: [-164, 184] }, thing.chariot()),
        place: place.pavilion,
    }),

    // The chain ends at -44, 262, exactly on the first button, so the two pairs of numbers must
    // change together.
    commander: (look) => ({
        lamp: [-190, 40, '#ffc880'],
        tilt: 4,
        low: 8,
        behind: put(176, 0, 3, thing.railwaySignal),
        wears:
            wear.body('#6a7454') +
            wear.shirt('#4a5040') +
            wear.collar('#748060', GOLD) +
            wear.ranks() +
            wear.buttons(GOLD, [-44, 262], [-40, 318], [92, 300]) +
            wear.chain(GOLD, [-130, 250], [-44, 262], 46),
        holds: arm(
            look,
            { sleeve: '#6a7454', cuff: GOLD, glove: '#f4f0e8', at: [-166, 180], lean: -5 },
            thing.pocketWatch,
        ),
        place: place.trains,
    }),
    // The flying cloth is in the back layer and the scarf in front, so one garment passes behind
    // him. Only the scarf turns with the shoulders.
    blademaster: (look) => ({
        lamp: [-230, -160, '#ff8a5a'],
        tilt: 5,
        behind: wear.flying('#c83a2c'),
        wears:
            wear.body('#5a4448') +
            wear.strap('#6e5658', [-120, 150], [120, 390], 50) +
            wear.scarf('#d8402c') +
            wear.patch(-104, 286, '#7a3a34'),
        holds: arm(look, { sleeve: '#5a4448', cuff: '#d8d0cc', at: [-158, 184], lean: 3 }, thing.cleaver),
        place: place.fishMarket,
    }),
    // Door, then fist, then the other arm: painted earlier, the fist could vanish under the door
    // it grips.
    guardian: (look) => ({
        lamp: [-220, -60, '#ffb080'],
        mirror: true,
        tilt: -3,
        width: 1.04,
        low: 16,
        wears:
            wear.body('#4a5560') +
            wear.breastplate('#8a98a6') +
            wear.plates('#8a98a6', '#c8d4de') +
            wear.badge('cash', 24, 276, 60, GOLD),
        holds:
            put(-160, 112, -1, thing.vanDoor, 0.88) +
            put(-86, 74, 0, fist(look), 1.04) +
            arm(look, { sleeve: '#4a5560', at: [120, 262], from: [250, 330], turn: 64, other: true }),
        place: place.van,
    }),
    // The reins end at -142, 190, where the glove is placed, and are painted first so that the
    // hand closes over them.
    trooper: (look) => ({
        lamp: [-250, -60, '#ff6a4a'],
        tilt: 3,
        behind: put(-56, -4, 0, thing.horse),
        wears:
            wear.body('#3f64a0') +
            wear.shirt('#2c3448') +
            wear.collar('#4a70ac', GOLD) +
            wear.ranks() +
            wear.cords() +
            wear.buttons(GOLD, [-50, 268], [-46, 322]) +
            wear.badge('police-badge', 138, 250, 64, GOLD),
        holds:
            thing.reins([-128, 12], [-142, 190]) +
            arm(look, { sleeve: '#3f64a0', glove: '#f4f0ec', at: [-142, 190], turn: -52 }),
        place:
            place.tower(-30, 160, 130, '#3a1428', 13) +
            place.tower(110, 240, 110, '#4a1a30', 14) +
            place.tower(470, 90, 150, '#3a1428', 15) +
            place.lights(5, '#ff6a5a', '#5a7aff', '#ffb08a'),
    }),
    // The flags cover the feathers, and both stay behind the whole person.
    performer: (look) => ({
        lamp: [-190, -40, '#ffd080'],
        tilt: -5,
        behind: thing.feathers + thing.flags,
        wears: wear.body('#c8382c') + wear.scales(GOLD) + wear.cloudCollar('#2f6ab0', GOLD),
        holds: arm(look, { sleeve: '#c8382c', cuff: GOLD, at: [-168, 184], lean: -3 }, thing.spear),
        place: place.stage,
    }),

    // The lining covers the shovel and, being in the back layer, is missing from his icon. The
    // stargazer wears his instead, so it stays in the icon and turns with the shoulders.
    nightlord: (look) => ({
        lamp: [-166, 150, '#ffc060'],
        tilt: -4,
        behind: put(186, 60, 4, thing.shovel) + wear.lining('#c8382c'),
        wears:
            wear.body('#34384a') +
            wear.shirt('#c0302a') +
            wear.highCollar('#3a3f54', GOLD, '#d8402c', 'moon') +
            wear.chain(GOLD, [-42, 292], [84, 322], 34),
        holds: arm(
            look,
            { sleeve: '#34384a', cuff: GOLD, glove: '#8a5a3c', at: [-170, 118], turn: -80, from: [-222, 350] },
            thing.lantern,
        ),
        place: place.moon(450, 150, 82) + place.graves + place.ghosts,
    }),
    // The struts precede the body, which hides their inner ends. A given width replaces the
    // default, including the 0.87 for women.
    grandmother: (look) => ({
        lamp: [-190, 0, '#ffc070'],
        tilt: 5,
        width: 0.98,
        low: 12,
        behind: put(166, 0, 0, thing.steamers, 0.86),
        wears:
            wear.struts +
            wear.body('#9a6a88') +
            wear.apron('#f0e4dc') +
            wear.badge('flower-emblem', 12, 262, 92, '#e0486a') +
            wear.plates('#d8a23c', '#fff0c0'),
        holds: arm(
            look,
            { sleeve: '#8a8490', cuff: '#e8b84a', glove: '#f0b03c', at: [-162, 186], size: 0.98 },
            thing.ladle,
        ),
        place: place.stall,
    }),
    // The tiger takes the side of the lamp, so the hand is held closer to the middle than most.
    zookeeper: (look) => ({
        lamp: [-220, 60, '#ffb050'],
        mirror: true,
        tilt: -5,
        behind: put(-140, 20, -4, thing.tiger, 1.04),
        wears: wear.body('#5a7a48') + wear.badge('paw', 112, 282, 62, GOLD) + wear.fur('#d88a44'),
        holds: arm(
            look,
            { sleeve: '#5a7a48', cuff: GOLD, at: [-96, 172], turn: -40, from: [-110, 390] },
            thing.keyRing(0.8),
        ),
        place: place.cages,
    }),
    // The stars come last so that they lie over coat and collar.
    stargazer: (look) => ({
        lamp: [-180, -140, '#a8d8ff'],
        tilt: 5,
        wears:
            wear.lining('#4a6ac8') +
            wear.body('#2c3a74') +
            wear.shirt('#1c2450') +
            wear.highCollar('#34448a', GOLD, '#7ab0ff', 'star-formation') +
            wear.starry,
        holds: arm(look, { sleeve: '#2c3a74', cuff: GOLD, at: [-170, 186], lean: -5 }, thing.telescope),
        place: place.dome,
    }),
    // The plaster is under the coat, and just what sticks out of it is seen.
    secretary: (look) => ({
        lamp: [-180, -60, '#ffe0a0'],
        tilt: -4,
        wears:
            wear.plaster +
            wear.body('#2c2e3a') +
            wear.shirt('#f4f0ea') +
            wear.tie('#d8302a') +
            wear.collar('#353846', GOLD) +
            wear.buttons(GOLD, [-40, 280], [80, 292]),
        holds:
            arm(
                look,
                { sleeve: '#2c2e3a', cuff: '#f4f0ea', at: [190, 130], from: [248, 360], lean: 8, other: true },
                thing.pen,
            ) + arm(look, { sleeve: '#2c2e3a', cuff: '#f4f0ea', at: [-168, 186], lean: -3 }, thing.schedule),
        place: place.townHall,
    }),
};

/** Those who never fight for the player, and the dead: their lamps stand on a street. */
export const otherSitters: Record<keyof typeof townspeople | keyof typeof deadPeople, (look: PersonLook) => Sitter> = {
    // The cloth from the look colours both coat and sleeve, so a change there keeps them alike.
    // The collar's colour is fixed and has to be matched by hand.
    mayor: (look) => ({
        lamp: [-190, 40, '#ffd890'],
        tilt: 4,
        wears:
            wear.body(look.cloth) +
            wear.shirt('#d8d0c0') +
            wear.tie('#a8442f') +
            wear.collar('#5c5244', look.accent) +
            wear.patch(124, 262, '#7a6a4a'),
        holds: arm(look, { sleeve: look.cloth, at: [-168, 110], turn: -70, from: [-216, 350] }, thing.keyRing(0.9)),
    }),
    // Here the look colours the overalls; the sleeve must repeat the body's fixed colour.
    gunner: (look) => ({
        lamp: [-190, 0, '#ffb070'],
        mirror: true,
        tilt: -3,
        low: 8,
        wears: wear.body('#a39a80') + wear.overalls(look.cloth) + wear.strap('#c98a3a', [-92, 146], [110, 390], 30),
        holds: arm(look, { sleeve: '#a39a80', at: [-136, 178], other: true }, put(-44, 20, 0, thing.mug)),
    }),
    // The arm has the same numbers as the nightlord's, who also carries the lantern.
    sentry: (look) => ({
        lamp: [-190, 60, '#ffc060'],
        mirror: true,
        tilt: 4,
        wears: wear.body(look.cloth) + wear.scarf('#8aa0aa'),
        holds: arm(look, { sleeve: look.cloth, at: [-170, 118], turn: -80, from: [-222, 350] }, thing.lantern),
    }),
    // Body and sleeve follow the look, while the collar keeps its own shade.
    cashier: (look) => ({
        lamp: [-190, -40, '#ffe0a8'],
        mirror: true,
        tilt: 4,
        low: 6,
        wears: wear.body(look.cloth) + wear.shirt('#e8dcc8') + wear.collar('#6c4c58', look.accent),
        holds: arm(look, { sleeve: look.cloth, at: [-168, 186], lean: -3 }, thing.schedule),
    }),
    // The sledge is held as the wrecker holds it, with the arm enlarged to 1.1 as well.
    smith: (look) => ({
        lamp: [-200, 60, '#ff8a3a'],
        mirror: true,
        tilt: 3,
        width: 1.04,
        low: 14,
        wears: wear.body('#7a6a5c') + wear.apron('#6a4a34') + wear.scratches(20, 260),
        holds: arm(look, { sleeve: '#7a6a5c', at: [-156, 180], size: 1.1, lean: -2 }, thing.sledge),
    }),

    // Lamp, tilt and rim come from what the dead share. It is spread first so that an entry after
    // it can replace a shared one.
    wanderer: (look) => ({
        ...dead,
        wears:
            wear.body(look.cloth) +
            wear.shirt('#3a3a34') +
            wear.collar(look.cloth) +
            wear.scratches(-90, 250) +
            wear.patch(120, 270, look.accent),
    }),
    // Breastplate and plates repeat one colour, to look like a single suit.
    watchman: (look) => ({
        ...dead,
        width: 1.02,
        low: 10,
        wears: wear.body(look.cloth) + wear.breastplate('#5a665c') + wear.plates('#5a665c', '#8a9a80'),
    }),
    // Her rim must follow the spread, or the shared green would win. Lamp and tilt stay shared.
    bride: (look) => ({
        ...dead,
        rim: '#9ae8ff',
        behind: wear.veilBehind,
        wears: wear.body(look.cloth) + wear.fur(look.accent),
    }),
    // With a low of 12 his shoulders stay at the height they are drawn. Collar and chain share the
    // accent of his look.
    king: (look) => ({
        ...dead,
        rim: '#ff7a5a',
        width: 1.08,
        low: 12,
        wears:
            wear.body(look.cloth) +
            wear.shirt('#2a1416') +
            wear.collar('#7a2c28', look.accent) +
            wear.chain(look.accent, [-60, 230], [84, 238], 40),
    }),
};
