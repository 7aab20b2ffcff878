import { goodsList, rowOf, table } from '#tools/ref/table';
import { armyColumns, armyOf, HIGHEST, levelOf, powerOf } from './_army';
import { range } from './_curves';
import { garrisons } from './_garrisons';
import { achievement, power } from './_goods';
import { heroes, type Hero, type HeroName } from './_heroes';
import { lineArmies } from './_line';
import competeConfig from './competeConfig';
import monsterInvasionConfig from './monsterInvasionConfig';

/** Strengths that a mode can choose from, by the id: 3000 people and 4000 dead, plus the level. */
const people = Object.entries(heroes).toSorted(([, a], [, b]) => a.quality - b.quality) as [HeroName, Hero][];
const dead = ['活死人', '异化人', '生化武者', '肥龙'] as const;
const byLevel = range(1, HIGHEST).flatMap((level) => {
    // The better ones lead the stronger armies.
    const [person] = people[Math.floor(((people.length - 3) * (level - 1)) / HIGHEST) + (level % 3)]!;
    const corpse = dead[level % dead.length]!;
    return [armyOf(3000 + level, person, person, level), armyOf(4000 + level, corpse, corpse, level)];
});

/** The neutral ones of the ladder are as strong as its settings say. */
const ladder = (rowOf(competeConfig, 'npcInfactPower').value as number[]).map((power, i) => {
    const level = levelOf(power);
    const [name] = people[i]!;
    return armyOf(6001 + i, name, name, level, Math.min(power / powerOf(level), 1));
});

/** Whoever comes first in an invasion has so few soldiers that beginners can beat him: a share of what his level is worth, by season. */
const FIRST_WAVE = [0.06, 0.2];
const invaders = FIRST_WAVE.flatMap((share, season) =>
    (['活死人', '异化人', '生化武者'] as const).map((leader, i) =>
        armyOf(5001 + 3 * season + i, ['丧尸精英', '丧尸队长', '丧尸大将'][i]!, leader, 50, share),
    ),
);

/** A beast's many armies are together as strong as one, two or three heroes of its level. */
const beasts = (['舔食者', '猎杀者', '生化飞龙'] as const).map((name, i) => {
    const valueOf = (key: 'tlMonsterLevel' | 'monsterSoldierNumber') =>
        (rowOf(monsterInvasionConfig, key).value as number[])[i]!;
    return armyOf(7001 + i, name, name, valueOf('tlMonsterLevel'), (i + 1) / valueOf('monsterSoldierNumber'));
});

/** Whoever beats one of those before a city: the three of a siege are worth the same. */
const rewards = new Map(
    range(0, 8).map((i) => {
        const worth = [1, 2, 5][Math.floor(i / 3)]!;
        return [2001 + i, [power(2000 * worth), achievement(100 * worth)]];
    }),
);

/**
 * Armies that nobody plays: 1000 and up hold cities, 2000 roam before them, 3000 and 4000 are for any mode, 5000 invade,
 * 6000 stand in the ladder, 7000 are beasts, 10000 come at the defence line.
 */
export default table({
    key: ['id'],
    columns: {
        ...armyColumns,
        reward: goodsList,
    },
    standsFor: 'nothing',
    rows: [
        ...garrisons,
        armyOf(2001, '游荡者', '活死人', 5),
        armyOf(2002, '游荡者', '异化人', 5),
        armyOf(2003, '游荡者', '生化武者', 5),
        armyOf(2004, '尸群', '活死人', 15),
        armyOf(2005, '尸群', '异化人', 15),
        armyOf(2006, '尸群', '生化武者', 15),
        armyOf(2007, '大尸群', '异化人', 40),
        armyOf(2008, '大尸群', '生化武者', 40),
        armyOf(2009, '大尸群', '肥龙', 50),
        ...byLevel,
        ...invaders,
        ...ladder,
        ...lineArmies,
        ...beasts,
    ].map((army) => ({ ...army, reward: rewards.get(army.id) ?? [] })),
});
