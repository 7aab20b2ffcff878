/*
 * Defines the shape of a skill, which the drills use too, and lists what the heroes can do. The
 * entries are data without behaviour: the builders from `_effects` run once, when the module
 * loads, and leave nested records of targets, shares and conditions. A skill is held back on three
 * levels, by its moment, by its own conditions and by those of each effect, and an effect may wait
 * for a skill level besides. In `heroSkills` each entry ends with one effect from `half` and one
 * from `top`, so a skill gains something new at both points.
 */
import { At, When } from '#app/ref/skillRules';
import {
    chance,
    every,
    fromRound,
    give,
    harm,
    heal,
    ownBelow,
    targetBelow,
    targetIs,
    type Condition,
    type Effect,
} from './_effects';
import { BLACK_GOLD, BLUE, GREEN, ORANGE, PURPLE, RED } from './_quality';

/**
 * The common shape of hero skills and drills. The wider `when` allows drills that answer a strike;
 * lists that belong to heroes use the narrower `HeroSkill`. An icon needn't be unique: 'scooter',
 * 'fire-axe' and 'book-pile' each serve a skill here and a piece of equipment as well.
 */
export interface Skill {
    name: string;
    /** Names the icon that its picture is made of. */
    icon: string;
    /**
     * One of the colour constants from `_quality`. `heroSkills` isn't sorted by it: the list
     * begins with PURPLE, and GREEN turns up again after BLACK_GOLD. Don't tidy it by colour,
     * because the order belongs to the ids.
     */
    quality: number;
    /**
     * The moment at which the skill acts. It has to suit the targets of the effects: in these
     * lists `At.rival` appears only in drills with `When.strike`, where a single opponent is being
     * struck, and skills for a round or a battle name a part of an army instead, such as
     * `At.enemyFront` or `At.weakOwn`.
     */
    when: When;
    /**
     * Conditions for the skill as a whole; left out, it has none beyond its moment. In
     * `heroSkills` only `every(2)` and `every(3)` stand here, and chances are put on single
     * effects. 合闸 has `every(3)` for everything it does, and within that `chance(30)` for stunning
     * the front and `chance(25)` for stunning the rear, while its harm of 60% depends on no
     * chance. A chance placed here instead would hold back the harm too.
     */
    only?: Condition[];
    /**
     * Several entries may fall on the same target, and then they are meant as additions, which is
     * why the words for `targetBelow` and `targetIs` end in 再. 不出第二刀 lists 140% on the weaker
     * enemy, 70% more if he is below 40% of his soldiers, and from half level 60% more if he is
     * stunned: 270% at best, before the shares grow with the level. A state asked for with
     * `targetIs` needn't come from the same skill: 逆行 asks for `burning` but doesn't set it, so it
     * depends on others, such as 最后一轮, to do so.
     */
    effects: Effect[];
}

/** A hero acts once in a round, whatever befalls his soldiers. */
export interface HeroSkill extends Skill {
    /**
     * Narrows the field of `Skill`, so the compiler rejects an entry in `heroSkills` or
     * `assistDrills` that waits for `When.strike` or `When.struck`. Nearly all entries use
     * `When.round`. 提前两分钟 is the one hero skill with `When.battle`; it therefore has no `every`,
     * and its gifts run for two or three rounds instead of being renewed. With `When.round` and no
     * `every`, as in 拔牙, a duration of one round is the usual choice, while skills with `every(2)`
     * mostly give their changes for two.
     */
    when: When.battle | When.round;
}

/** What each hero has learned in the trade of before, in the order of ids: new ones go to the end. */
export const heroSkills: HeroSkill[] = [
    {
        name: '天亮之前',
        icon: 'sunrise',
        quality: PURPLE,
        when: When.round,
        effects: [
            give(At.front, 'resistance', 10, 1),
            give(At.front, 'block', 12, 1),
            heal(At.front, 3, { from: 'half', only: [ownBelow(50)] }),
            harm(At.enemyFront, 60, { from: 'top', only: [fromRound(4)] }),
        ],
    },
    {
        name: '最后一轮',
        icon: 'molotov',
        quality: PURPLE,
        when: When.round,
        only: [every(2)],
        effects: [
            harm(At.enemyFront, 100),
            give(At.enemyFront, 'burning', 25, 2),
            give(At.enemyRear, 'burning', 25, 2, { from: 'half' }),
            give(At.enemies, 'resistance', -8, 2, { from: 'top' }),
        ],
    },
    {
        name: '提前两分钟',
        icon: 'scooter',
        quality: GREEN,
        when: When.battle,
        effects: [
            give(At.own, 'first', 0, 2),
            harm(At.enemyRear, 130),
            harm(At.enemyRear, 50, { from: 'half', only: [targetIs('stunned')] }),
            give(At.own, 'dodge', 5, 3, { from: 'top' }),
        ],
    },
    {
        name: '合闸',
        icon: 'lightning-arc',
        quality: GREEN,
        when: When.round,
        only: [every(3)],
        effects: [
            harm(At.enemyFront, 60),
            give(At.enemyFront, 'stunned', 0, 1, { only: [chance(30)] }),
            give(At.enemyRear, 'stunned', 0, 1, { from: 'half', only: [chance(25)] }),
            give(At.rear, 'attackRate', 8, 2, { from: 'top' }),
        ],
    },
    {
        name: '末班车',
        icon: 'bus',
        quality: GREEN,
        when: When.round,
        only: [every(2)],
        effects: [
            harm(At.enemies, 65),
            heal(At.weakOwn, 3),
            heal(At.weakOwn, 2, { from: 'half', only: [ownBelow(50)] }),
            harm(At.enemyFront, 40, { from: 'top' }),
        ],
    },
    {
        name: '连环套',
        icon: 'wolf-trap',
        quality: BLUE,
        when: When.round,
        only: [every(2)],
        effects: [
            harm(At.enemyFront, 80),
            give(At.enemyFront, 'resistance', -8, 2),
            give(At.enemyFront, 'attackRate', -8, 2, { from: 'half' }),
            give(At.enemyFront, 'stunned', 0, 1, { from: 'top', only: [chance(30)] }),
        ],
    },
    {
        name: '上门消杀',
        icon: 'spray',
        quality: BLUE,
        when: When.round,
        only: [every(2)],
        effects: [
            give(At.enemies, 'poisoned', 50, 2),
            harm(At.enemyFront, 60, { only: [targetIs('burning')] }),
            harm(At.enemyRear, 60, { from: 'half', only: [targetIs('burning')] }),
            give(At.enemies, 'healing', -30, 2, { from: 'top' }),
        ],
    },
    {
        name: '拔牙',
        icon: 'tooth',
        quality: BLUE,
        when: When.round,
        effects: [
            give(At.enemyFront, 'attackRate', -20, 1),
            heal(At.front, 3),
            harm(At.enemyFront, 40, { from: 'half', only: [targetIs('stunned')] }),
            give(At.enemyFront, 'critHarm', -30, 1, { from: 'top' }),
        ],
    },
    {
        name: '跟紧我',
        icon: 'trail',
        quality: BLUE,
        when: When.round,
        only: [every(2)],
        effects: [
            give(At.own, 'dodge', 10, 2),
            give(At.rear, 'attackRate', 12, 2),
            give(At.own, 'first', 0, 1, { from: 'half', only: [chance(50)] }),
            heal(At.weakOwn, 3, { from: 'top' }),
        ],
    },
    {
        name: '万能钥匙',
        icon: 'skeleton-key',
        quality: PURPLE,
        when: When.round,
        only: [every(2)],
        effects: [
            give(At.enemyFront, 'defenceRate', -18, 2),
            harm(At.enemyFront, 175),
            give(At.enemyRear, 'defenceRate', -18, 2, { from: 'half' }),
            give(At.own, 'crit', 8, 2, { from: 'top' }),
        ],
    },
    {
        name: '留一手',
        icon: 'card-joker',
        quality: PURPLE,
        when: When.round,
        effects: [
            harm(At.weakEnemy, 145, { only: [chance(50)] }),
            give(At.front, 'shield', 6, 1, { only: [chance(50)] }),
            give(At.own, 'crit', 10, 1, { from: 'half', only: [chance(50)] }),
            harm(At.enemies, 120, { from: 'top', only: [chance(15)] }),
        ],
    },
    {
        name: '逆行',
        icon: 'fire-axe',
        quality: ORANGE,
        when: When.round,
        effects: [
            harm(At.enemyFront, 75),
            harm(At.enemyFront, 45, { only: [targetIs('burning')] }),
            give(At.front, 'resistance', 12, 1, { from: 'half' }),
            harm(At.enemyRear, 45, { from: 'top', only: [targetIs('burning')] }),
        ],
    },
    {
        name: '一路绿灯',
        icon: 'ambulance',
        quality: ORANGE,
        when: When.round,
        effects: [
            heal(At.weakOwn, 5),
            give(At.weakOwn, 'resistance', 8, 1),
            heal(At.own, 1, { from: 'half' }),
            heal(At.weakOwn, 4, { from: 'top', only: [ownBelow(30)] }),
        ],
    },
    {
        name: '听风',
        icon: 'windsock',
        quality: ORANGE,
        when: When.round,
        effects: [
            harm(At.enemyRear, 115),
            harm(At.enemyRear, 45, { from: 'half', only: [fromRound(3)] }),
            give(At.rear, 'crit', 12, 1, { from: 'top' }),
        ],
    },
    {
        name: '午夜点歌',
        icon: 'radio-tower',
        quality: ORANGE,
        when: When.round,
        only: [every(2)],
        effects: [
            give(At.enemyFront, 'confused', 0, 1, { only: [chance(60)] }),
            harm(At.enemies, 100),
            give(At.enemyRear, 'attackRate', -12, 2, { from: 'half' }),
            give(At.enemyRear, 'confused', 0, 1, { from: 'top', only: [chance(30)] }),
        ],
    },
    {
        name: '不出第二刀',
        icon: 'meat-cleaver',
        quality: RED,
        when: When.round,
        effects: [
            harm(At.weakEnemy, 140),
            harm(At.weakEnemy, 70, { only: [targetBelow(40)] }),
            harm(At.weakEnemy, 60, { from: 'half', only: [targetIs('stunned')] }),
            give(At.front, 'crit', 15, 1, { from: 'top' }),
        ],
    },
    {
        name: '货在人在',
        icon: 'locked-fortress',
        quality: RED,
        when: When.round,
        effects: [
            give(At.own, 'shield', 3, 1),
            give(At.front, 'resistance', 10, 1),
            harm(At.enemyFront, 70, { from: 'half' }),
            give(At.front, 'shield', 4, 1, { from: 'top', only: [ownBelow(50)] }),
        ],
    },
    {
        name: '对向来车',
        icon: 'subway-train',
        quality: RED,
        when: When.round,
        only: [every(2)],
        effects: [
            harm(At.enemies, 145),
            give(At.enemies, 'stunned', 0, 1, { only: [chance(20)] }),
            give(At.own, 'first', 0, 1, { from: 'half' }),
            harm(At.enemies, 60, { from: 'top', only: [targetIs('confused')] }),
        ],
    },
    {
        name: '请回',
        icon: 'tombstone',
        quality: BLACK_GOLD,
        when: When.round,
        effects: [
            harm(At.weakEnemy, 130),
            harm(At.weakEnemy, 90, { only: [targetBelow(30)] }),
            heal(At.front, 3, { from: 'half' }),
            harm(At.enemies, 50, { from: 'top', only: [fromRound(3)] }),
        ],
    },
    {
        name: '今日日程',
        icon: 'calendar',
        quality: BLACK_GOLD,
        when: When.round,
        effects: [
            give(At.own, 'attackRate', 10, 1),
            harm(At.enemies, 45),
            give(At.enemies, 'stunned', 0, 1, { from: 'half', only: [chance(20)] }),
            give(At.own, 'first', 0, 1, { from: 'top' }),
        ],
    },
    {
        name: '逾期未还',
        icon: 'book-pile',
        quality: GREEN,
        when: When.round,
        only: [every(2)],
        effects: [
            harm(At.enemyFront, 85),
            give(At.enemies, 'attackRate', -8, 2),
            give(At.enemyRear, 'crit', -10, 2, { from: 'half' }),
            harm(At.enemies, 40, { from: 'top' }),
        ],
    },
    {
        name: '见墙就拆',
        icon: 'broken-wall',
        quality: BLUE,
        when: When.round,
        only: [every(2)],
        effects: [
            harm(At.enemyFront, 100),
            give(At.enemyFront, 'defenceRate', -12, 2),
            give(At.enemyFront, 'resistance', -8, 2, { from: 'half' }),
            harm(At.enemyFront, 60, { from: 'top', only: [targetBelow(50)] }),
        ],
    },
    {
        name: '第三十三战',
        icon: 'punch-blast',
        quality: PURPLE,
        when: When.round,
        effects: [
            harm(At.enemyFront, 55),
            give(At.front, 'resistance', 10, 1),
            harm(At.enemyFront, 50, { from: 'half', only: [ownBelow(60)] }),
            give(At.enemyFront, 'stunned', 0, 1, { from: 'top', only: [chance(30)] }),
        ],
    },
    {
        name: '别动我的蜂',
        icon: 'bee',
        quality: PURPLE,
        when: When.round,
        only: [every(2)],
        effects: [
            give(At.enemies, 'poisoned', 35, 2),
            heal(At.weakOwn, 4),
            give(At.enemyRear, 'resistance', -8, 2, { from: 'half' }),
            harm(At.enemies, 50, { from: 'top', only: [targetIs('poisoned')] }),
        ],
    },
    {
        name: '将军',
        icon: 'chess-rook',
        quality: ORANGE,
        when: When.round,
        effects: [
            harm(At.enemyRear, 75),
            give(At.own, 'attackRate', 8, 1),
            harm(At.enemyRear, 45, { from: 'half', only: [fromRound(3)] }),
            give(At.enemyFront, 'stunned', 0, 1, { from: 'top', only: [chance(30)] }),
        ],
    },
    {
        name: '亮相',
        icon: 'drama-masks',
        quality: RED,
        when: When.round,
        effects: [
            harm(At.enemyFront, 80),
            give(At.front, 'dodge', 12, 1),
            give(At.enemyFront, 'confused', 0, 1, { from: 'half', only: [chance(30)] }),
            harm(At.enemies, 50, { from: 'top' }),
        ],
    },
    {
        name: '全城最快',
        icon: 'horse-head',
        quality: RED,
        when: When.round,
        effects: [
            harm(At.enemyRear, 75),
            give(At.own, 'dodge', 10, 1),
            give(At.own, 'first', 0, 1, { from: 'half', only: [chance(50)] }),
            harm(At.enemyRear, 60, { from: 'top', only: [targetBelow(50)] }),
        ],
    },
    {
        name: '腰不好',
        icon: 'mechanical-arm',
        quality: BLACK_GOLD,
        when: When.round,
        effects: [
            harm(At.enemyFront, 70),
            give(At.front, 'shield', 5, 1),
            give(At.enemyFront, 'stunned', 0, 1, { from: 'half', only: [chance(30)] }),
            harm(At.enemies, 50, { from: 'top' }),
        ],
    },
    {
        name: '开笼',
        icon: 'tiger-head',
        quality: BLACK_GOLD,
        when: When.round,
        effects: [
            harm(At.weakEnemy, 115),
            give(At.enemies, 'attackRate', -8, 1),
            harm(At.enemyRear, 60, { from: 'half' }),
            harm(At.enemies, 90, { from: 'top', only: [chance(35)] }),
        ],
    },
    {
        name: '流星雨',
        icon: 'meteor-impact',
        quality: BLACK_GOLD,
        when: When.round,
        only: [every(2)],
        effects: [
            harm(At.enemies, 160),
            give(At.enemies, 'burning', 25, 2),
            give(At.enemies, 'resistance', -8, 2, { from: 'half' }),
            harm(At.weakEnemy, 90, { from: 'top' }),
        ],
    },
];
