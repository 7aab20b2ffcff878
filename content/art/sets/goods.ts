/*
 * Turns a sign and a quality into a picture of a fixed size. A locked chest whose quality names
 * one of the CHESTS gets that chest's icon; all else goes to goods(), with its look refined by the
 * table MADE.
 */
import type { Drawing } from '#tools/ui/drawing';
import { chestIcon, CHESTS } from '../battle/chest';
import { goods, type Goods } from '../goods';
import { resized } from '../resized';

/** What things are made of, in all qualities or in one; whatever isn't listed is a thing of steel. */
const MADE: Record<string, Partial<Goods>> = {
    'alarm-clock': { color: '#6fa8c9' },
    'battery-pack': { color: '#5fa8c4' },
    'canned-fish': { kind: 'can', color: '#b5482f' },
    coins: { color: '#4c4440' },
    'crossed-swords': { kind: 'coin', color: '#b9c4cc' },
    crosshair: { kind: 'coin' },
    'cut-diamond': { kind: 'gem', icon: '' },
    electric: { kind: 'coin', color: '#3f9fd0' },
    fangs: { color: '#e0d6bc' },
    jeep: { kind: 'coin' },
    'laurel-crown': { color: '#e0a83a' },
    'laurels-trophy': { color: '#e0a83a' },
    medal: { color: '#e0a83a' },
    'medal-skull': { color: '#b98ad8' },
    'medicine-pills': { kind: 'bottle' },
    'money-stack': { color: '#7fa86a' },
    'open-chest': { kind: 'crate' },
    'pocket-watch': { color: '#b9c4cc' },
    'ribbon-medal': { color: '#d0a05a' },
    'round-shield': { kind: 'coin' },
    'sands-of-time': { color: '#c49ae0' },
    'shambling-zombie': { kind: 'bottle' },
    'stone-block': { kind: 'shard' },
    stopwatch: { color: '#e0b45a' },
    tank: { kind: 'coin' },
    ticket: { kind: 'card' },
    token: { color: '#c9a0e0' },
    'two-coins_1': { color: '#a8663a' },
    'two-coins_2': { color: '#c9a24a' },
    'two-coins_3': { color: '#d3dbe2' },
    'two-coins_4': { color: '#f0803c' },
    wheat: { kind: 'sack', color: '#c9a24a' },
    'white-book': { kind: 'book', icon: 'upgrade' },
};

/** In the size of their slots. */
const SIZE = 100;

/** Draws what an address like ".../canned-fish_1" names: an icon and a quality. */
export function goodsPicture(sign: string, quality: string): Drawing {
    // The prefix goes from the icon but not from the lookup in MADE: "plan-jeep" shows the jeep
    // yet doesn't become a coin, as the jeep itself does.
    const isPlan = sign.startsWith('plan-');
    // Qualities count from 1 in the order of CHESTS. A number outside it, or a text that is no
    // number, finds nothing, and the sign is then drawn as ordinary goods.
    const chest = sign === 'locked-chest' && Object.values(CHESTS)[Number(quality) - 1];
    // The entry is spread last, so it overrides kind and icon. One for the exact quality replaces
    // the general one and isn't merged with it: "two-coins_1" would take nothing from "two-coins".
    const drawing = chest
        ? chestIcon(chest)
        : goods({
              kind: isPlan ? 'plan' : 'thing',
              icon: isPlan ? sign.slice('plan-'.length) : sign,
              quality: Number(quality),
              ...(MADE[`${sign}_${quality}`] ?? MADE[sign]),
          });
    return resized(drawing, SIZE);
}
