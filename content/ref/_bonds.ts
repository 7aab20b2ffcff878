/*
 * Lists the skills that particular heroes unlock by standing together, as plain data for a skill
 * system that also knows single-hero skills. Bond adds only the member names to HeroSkill. Each
 * entry picks its moment from When, its targets from At, and builds conditions and effects with
 * the helpers of _effects. All bonds here share one rhythm, When.round narrowed by every(3), and
 * differ in quality, icon and effects. In each of them exactly one effect, the last, carries from:
 * 'half', so a new entry that follows the pattern holds back its final effect in the same way.
 */
import { At, When } from '#app/ref/skillRules';
import { chance, every, give, harm, heal, targetIs } from './_effects';
import type { HeroName } from './_heroes';
import type { HeroSkill } from './_heroSkills';
import { ORANGE, PURPLE, RED } from './_quality';

/** Heroes who do more together than each alone, and the skill that it takes them all to use. */
export interface Bond extends HeroSkill {
    /**
     * Names as in HeroName, not ids, so renaming a hero means renaming him here too. Each bond in
     * the table has two or three members, and no hero stands in more than one bond. Members do not
     * have to supply what the effects ask for: 越帮越旺 gives 'burning' but has a harm that wants
     * targets 'poisoned', so that state must come from some other skill. 动物世界 carries both halves
     * itself: it gives 'poisoned' and lists the harm that asks for it afterwards.
     */
    members: HeroName[];
}

/** In the order of ids: new ones go to the end. */
export const bonds: Bond[] = [
    {
        name: '开道',
        members: ['闻笛', '祝拔萃', '崔进站'],
        icon: 'siren',
        quality: PURPLE,
        when: When.round,
        only: [every(3)],
        effects: [heal(At.own, 5), give(At.own, 'first', 0, 1), harm(At.enemyFront, 90, { from: 'half' })],
    },
    {
        name: '越帮越旺',
        members: ['雪莉', '秦溪', '葛净'],
        icon: 'wildfires',
        quality: ORANGE,
        when: When.round,
        only: [every(3)],
        effects: [
            give(At.enemies, 'burning', 30, 2),
            harm(At.enemies, 70, { only: [targetIs('poisoned')] }),
            harm(At.enemyFront, 70, { from: 'half' }),
        ],
    },
    {
        name: '此路不通',
        members: ['石守桥', '雷不动', '唐扣'],
        icon: 'barricade',
        quality: ORANGE,
        when: When.round,
        only: [every(3)],
        effects: [
            give(At.own, 'shield', 9, 2),
            give(At.enemyFront, 'stunned', 0, 1, { only: [chance(50)] }),
            give(At.front, 'block', 20, 2, { from: 'half' }),
        ],
    },
    {
        name: '夜间频道',
        members: ['晏归', '桑柚', '贺通'],
        icon: 'night-vision',
        quality: RED,
        when: When.round,
        only: [every(3)],
        effects: [
            give(At.enemies, 'confused', 0, 1, { only: [chance(45)] }),
            harm(At.enemies, 80),
            harm(At.enemies, 60, { from: 'half', only: [targetIs('stunned')] }),
        ],
    },
    {
        name: '靠山吃山',
        members: ['顾微', '岳满山', '阿朵'],
        icon: 'mountains',
        quality: PURPLE,
        when: When.round,
        only: [every(3)],
        effects: [
            harm(At.enemyRear, 130),
            give(At.enemies, 'resistance', -12, 2),
            give(At.rear, 'crit', 15, 2, { from: 'half' }),
        ],
    },
    {
        name: '准时下班',
        members: ['叶秘书', '纪时', '阿准'],
        icon: 'alarm-clock',
        quality: RED,
        when: When.round,
        only: [every(3)],
        effects: [
            give(At.own, 'first', 0, 2),
            harm(At.enemies, 100),
            give(At.own, 'attackRate', 15, 2, { from: 'half' }),
        ],
    },
    {
        name: '手起刀落',
        members: ['段一刀', '柳一手'],
        icon: 'card-ace-spades',
        quality: ORANGE,
        when: When.round,
        only: [every(3)],
        effects: [harm(At.weakEnemy, 190), give(At.own, 'critHarm', 40, 2, { from: 'half' })],
    },
    {
        name: '武打戏',
        members: ['盖九城', '常胜', '温书'],
        icon: 'high-punch',
        quality: ORANGE,
        when: When.round,
        only: [every(3)],
        effects: [
            harm(At.enemyFront, 130),
            give(At.enemyFront, 'confused', 0, 1, { only: [chance(40)] }),
            give(At.front, 'dodge', 20, 2, { from: 'half' }),
        ],
    },
    {
        name: '动物世界',
        members: ['袁欢', '骆青', '甄甜'],
        icon: 'paw-front',
        quality: RED,
        when: When.round,
        only: [every(3)],
        effects: [
            harm(At.enemies, 90),
            give(At.enemies, 'poisoned', 30, 2),
            harm(At.weakEnemy, 90, { from: 'half', only: [targetIs('poisoned')] }),
        ],
    },
    {
        name: '老街坊',
        members: ['霍婆婆', '吴墙'],
        icon: 'brick-wall',
        quality: ORANGE,
        when: When.round,
        only: [every(3)],
        effects: [give(At.own, 'shield', 8, 2), harm(At.enemyFront, 110), heal(At.front, 4, { from: 'half' })],
    },
    {
        name: '星罗棋布',
        members: ['毕昴', '楚河'],
        icon: 'star-formation',
        quality: RED,
        when: When.round,
        only: [every(3)],
        effects: [
            harm(At.enemies, 90),
            give(At.enemies, 'stunned', 0, 1, { only: [chance(30)] }),
            give(At.own, 'crit', 15, 2, { from: 'half' }),
        ],
    },
];
