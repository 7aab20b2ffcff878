import { defending, fighters } from '#content/art/figure/fighters';
import { figureClip, type Fighter } from '#content/art/figure/figure';
import type { Sources } from '#tools/ui/readSources';

const SIDES = { 正面: 'front', 背面: 'back' } as const;
const ACTIONS = { 待机: 'idle', 移动: 'move', 攻击: 'attack', 死亡: 'over' } as const;

/** A figure seen from one side: a component for each action, which code sets in motion. */
export function animation(name: string, fighter: Fighter, side: keyof typeof SIDES): [string, Sources] {
    const packageName = `${name}_${side}`;
    const actions = Object.keys(ACTIONS) as (keyof typeof ACTIONS)[];
    return [
        packageName,
        {
            pictures: Object.fromEntries(
                actions.map((action) => [action, () => figureClip(fighter, ACTIONS[action], SIDES[side])]),
            ),
            layouts: new Map(
                actions.map((action) => [
                    `com_${side}_${action}`,
                    <com>
                        <clip name="ani_0" src={`ui://${packageName}/${action}`} times={0} />
                    </com>,
                ]),
            ),
        },
    ];
}

/**
 * The packages "soldierAni_<name>_正面" and "soldierAni_<name>_背面": soldiers and the dead in motion, and
 * "soldierAni_<name>守军_正面" for soldiers who defend.
 */
export default [
    ...Object.entries(fighters).flatMap(([name, fighter]) => [
        animation(`soldierAni_${name}`, fighter, '正面'),
        animation(`soldierAni_${name}`, fighter, '背面'),
    ]),
    ...Object.entries(defending).map(([name, fighter]) => animation(`soldierAni_${name}守军`, fighter, '正面')),
];
