import item from '#content/ref/item';
import roleProperty from '#content/ref/roleProperty';
import type { Pictures } from '#tools/ui/drawing';
import { chestIcon, CHESTS } from '../battle/chest';
import { goods, type Goods } from '../goods';
import { embossed, iconPath } from '../icon';
import { resized } from '../resized';
import { group } from '../svg';

const PACKAGE = 'ui://图标_道具/';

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

/** Draws what an address like ".../canned-fish_1" or its small form names: an icon and a quality. */
function picture(name: string) {
    const [sign, quality, small] = name.split('_');
    const isPlan = sign!.startsWith('plan-');
    const chest = sign === 'locked-chest' && Object.values(CHESTS)[Number(quality) - 1];
    const drawing = chest
        ? chestIcon(chest)
        : goods({
              kind: isPlan ? 'plan' : 'thing',
              icon: isPlan ? sign!.slice('plan-'.length) : sign!,
              quality: Number(quality),
              ...(MADE[`${sign}_${quality}`] ?? MADE[sign!]),
          });
    return small ? resized(drawing, 80) : drawing;
}

const names = [...item.rows, ...roleProperty.rows]
    .flatMap(({ icon, smallIcon }) => [icon, smallIcon])
    .filter((address) => address.startsWith(PACKAGE))
    .map((address) => address.slice(PACKAGE.length));

/** The goods that the tables name, and the mark that lies over fragments. */
export default {
    ...Object.fromEntries(names.map((name) => [name, () => picture(name)])),
    fragment: {
        width: 92,
        height: 92,
        body: group('transform="translate(4 4) scale(.062)"', embossed(iconPath('jigsaw-piece'), '#fff0c4', '#e0a83a')),
    },
} satisfies Pictures;
