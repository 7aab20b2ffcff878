/*
 * Lists the skills that aren't tied to one hero, as plain data in four arrays that share the
 * `Skill` shape. Each entry says when it acts, what must hold first and what it does; the builders
 * from `_effects` turn the short calls into records, so `chance(35)` is stored as the value 350.
 * Each drill closes with one effect that waits for half of the highest level, and none uses `top`.
 * The order is by place and not by colour: `assistDrills` has a PURPLE entry after its ORANGE one,
 * so sorting a list would move ids to other drills.
 */
import { At, When } from '#app/ref/skillRules';
import { chance, every, fromRound, give, harm, heal, targetBelow } from './_effects';
import type { HeroSkill, Skill } from './_heroSkills';
import { BLUE, GREEN, ORANGE, PURPLE } from './_quality';

/* What anybody can learn who is fit for it. Places in the lists make ids: new drills go to the end. */

export const frontDrills: Skill[] = [
    {
        name: '强攻',
        icon: 'charging-bull',
        quality: GREEN,
        when: When.round,
        only: [every(2)],
        effects: [harm(At.enemyFront, 75), give(At.enemyFront, 'defenceRate', -8, 1, { from: 'half' })],
    },
    {
        name: '奇袭',
        icon: 'hooded-assassin',
        quality: BLUE,
        when: When.round,
        only: [every(2)],
        effects: [harm(At.enemyRear, 65), harm(At.enemyRear, 35, { from: 'half', only: [fromRound(3)] })],
    },
    {
        name: '装甲部队',
        icon: 'riot-shield',
        quality: BLUE,
        when: When.struck,
        only: [chance(35)],
        effects: [give(At.self, 'resistance', 15, 1), give(At.self, 'block', 10, 1, { from: 'half' })],
    },
    {
        name: '斩首',
        icon: 'guillotine',
        quality: PURPLE,
        when: When.strike,
        only: [chance(35)],
        effects: [harm(At.rival, 45), harm(At.rival, 60, { from: 'half', only: [targetBelow(35)] })],
    },
    {
        name: '闪电战',
        icon: 'thunder-struck',
        quality: ORANGE,
        when: When.battle,
        effects: [
            give(At.front, 'first', 0, 2),
            give(At.front, 'attackRate', 15, 3),
            harm(At.enemyFront, 90, { from: 'half' }),
        ],
    },
];

/**
 * All of these act on `When.round` or `When.strike`. The ones for a strike carry a chance for the
 * whole skill and may aim at `At.rival`; the ones for a round are spaced with `every` and name a
 * part of the enemy's army instead. 致命打击 shows the two levels of conditions: `chance(40)`, stored
 * as 400, stands on the skill and so governs both effects, while `targetBelow(50)`, stored as 500,
 * belongs to the second effect alone, which harms for 60% and comes in at half level. Moving a
 * condition from one level to the other changes what it holds back.
 */
export const rearDrills: Skill[] = [
    {
        name: '弹雨',
        icon: 'bullets',
        quality: GREEN,
        when: When.round,
        only: [every(2)],
        effects: [harm(At.enemies, 32), harm(At.enemyFront, 25, { from: 'half' })],
    },
    {
        name: '穿甲弹',
        icon: 'supersonic-bullet',
        quality: BLUE,
        when: When.strike,
        only: [chance(35)],
        effects: [harm(At.rival, 50), give(At.rival, 'defenceRate', -10, 2, { from: 'half' })],
    },
    {
        name: '火力压制',
        icon: 'minigun',
        quality: BLUE,
        when: When.round,
        only: [every(2)],
        effects: [give(At.enemyFront, 'harm', -14, 2), harm(At.enemyFront, 40, { from: 'half' })],
    },
    {
        name: '燃烧弹',
        icon: 'fire-bomb',
        quality: PURPLE,
        when: When.round,
        only: [every(3)],
        effects: [
            harm(At.enemyFront, 60),
            give(At.enemyFront, 'burning', 30, 2),
            give(At.enemyRear, 'burning', 30, 2, { from: 'half' }),
        ],
    },
    {
        name: '迫击炮',
        icon: 'mortar',
        quality: PURPLE,
        when: When.round,
        only: [every(3)],
        effects: [harm(At.enemyRear, 105), give(At.enemyRear, 'stunned', 0, 1, { from: 'half', only: [chance(30)] })],
    },
    {
        name: '致命打击',
        icon: 'headshot',
        quality: ORANGE,
        when: When.strike,
        only: [chance(40)],
        effects: [give(At.self, 'crit', 40, 1), harm(At.rival, 60, { from: 'half', only: [targetBelow(50)] })],
    },
];

/** For whoever stands beside the hero who fights. */
export const assistDrills: HeroSkill[] = [
    {
        name: '鼓舞',
        icon: 'drum',
        quality: BLUE,
        when: When.round,
        only: [every(2)],
        effects: [give(At.own, 'attackRate', 10, 2), heal(At.weakOwn, 2, { from: 'half' })],
    },
    {
        name: '干扰',
        icon: 'acoustic-megaphone',
        quality: PURPLE,
        when: When.round,
        only: [every(2)],
        effects: [
            give(At.enemies, 'crit', -10, 2),
            give(At.enemyRear, 'stunned', 0, 1, { from: 'half', only: [chance(20)] }),
        ],
    },
    {
        name: '战场掌控',
        icon: 'chess-king',
        quality: ORANGE,
        when: When.round,
        effects: [give(At.own, 'resistance', 8, 1), give(At.own, 'first', 0, 1, { from: 'half', only: [chance(30)] })],
    },
    {
        name: '百毒不侵',
        icon: 'gas-mask',
        quality: PURPLE,
        when: When.round,
        only: [every(2)],
        effects: [give(At.own, 'immune', 0, 1), heal(At.weakOwn, 2, { from: 'half' })],
    },
];

/** What each kind of soldiers is known for, in the order of `soldier`. */
export const soldierDrills: Skill[] = [
    {
        name: '举盾',
        icon: 'round-shield',
        quality: GREEN,
        when: When.struck,
        only: [chance(30)],
        effects: [give(At.self, 'block', 15, 1), give(At.self, 'resistance', 8, 1, { from: 'half' })],
    },
    {
        name: '冲撞',
        icon: 'full-motorcycle-helmet',
        quality: GREEN,
        when: When.strike,
        only: [chance(30)],
        effects: [harm(At.rival, 30), give(At.rival, 'stunned', 0, 1, { from: 'half', only: [chance(20)] })],
    },
    {
        name: '齐射',
        icon: 'arrow-cluster',
        quality: GREEN,
        when: When.strike,
        only: [chance(30)],
        effects: [harm(At.rival, 35), give(At.rival, 'burning', 12, 2, { from: 'half' })],
    },
    {
        name: '碾压',
        icon: 'tank-tread',
        quality: GREEN,
        when: When.strike,
        only: [chance(25)],
        effects: [harm(At.enemies, 22), give(At.enemyFront, 'defenceRate', -8, 1, { from: 'half' })],
    },
];
