/*
 * Makes a table of badge pictures from the rows of the military rank table. A row's key picks the
 * icon and its type, after 特权_, becomes the picture's name. The values are functions, so a badge
 * is drawn when its entry is called, not on import. If two rows share a type, the later one wins.
 */
import militaryType from '#content/ref/militaryType';
import type { Drawing, Pictures } from '#tools/ui/drawing';
import { goods } from '../goods';

type Privilege = (typeof militaryType)['rows'][number]['key'];

/**
 * As long as the table's keys are literal types, a key without an icon here stops the build.
 */
const ICONS: Record<Privilege, string> = {
    add_building_level_limit: 'modern-city',
    add_building_star_limit: 'stars-stack',
    add_hero_star_limit: 'round-star',
    add_hero_level_limit: 'upgrade',
    add_skill_level_limit: 'spell-book',
    add_formation: 'minions',
    achievementRate: 'laurel-crown',
    add_soldier_produce: 'barracks',
    add_soldier_limit: 'backup',
    canCastellan: 'castle',
    canRetreat: 'return-arrow',
    canDash: 'sprint',
    add_weapon_level_limit: 'minigun',
    bank_add: 'bank',
    canAutoSoldierProduce: 'clockwork',
    skil_reset: 'cycle',
    military_rank_level_limit: 'rank-3',
    strategy: 'chess-knight',
    soldierTech: 'microscope',
    heroExplore: 'compass',
    drawcard: 'card-random',
    equip_strengthen: 'anvil',
    add_heroSecond: 'two-shadows',
    add_sixthSkill: 'brain',
};

const badge = (icon: string): Drawing => goods({ kind: 'coin', icon, color: '#b98a4a' });

/** What military ranks allow, each as a badge. */
export default Object.fromEntries(
    militaryType.rows.map(({ key, type }) => [`特权_${type}`, () => badge(ICONS[key])]),
) satisfies Pictures;
