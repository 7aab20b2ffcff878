/*
 * Works out what boxes may hold, as rows of ids with an amount range and a chance. Ids of
 * fragments are not typed in but gathered from the hero, building and skill tables by quality and
 * shifted by the offset in idConfig, so a new hero or building of a colour enters the boxes by
 * itself. In luckyBoxes the chances of each box add up to 1000; changing one row means balancing
 * another. In openBoxes the player chooses, so chance is 0 and least equals most.
 */
import { SkillType } from '#app/ref/skillRules';
import { rowOf } from '#tools/ref/table';
import { diamond, item } from './_goods';
import { BLUE, GREEN, HERO_FRAGMENTS, ORANGE, PURPLE, RED } from './_quality';
import { skills } from './_skills';
import building from './building';
import hero from './hero';
import idConfig from './idConfig';

/**
 * One row of a box: a group of alternatives that share a single amount range and a single chance.
 */
interface Content {
    /** One of these. */
    ids: number[];
    /**
     * Not above most; the same as most where the amount is fixed, as in 1, 1.
     */
    least: number;
    most: number;
    /** Of a thousand. */
    chance: number;
}

const some = (ids: number[], least: number, most: number, chance: number): Content => ({ ids, least, most, chance });
/**
 * Names are split at single spaces, so a name that itself held a space would be looked up as two.
 * The 1 passed to item is thrown away: only resId is kept, and the amount comes from least and
 * most.
 */
const items = (names: string, least: number, most: number, chance: number): Content =>
    some(
        names.split(' ').map((name) => item(name, 1).resId),
        least,
        most,
        chance,
    );
const diamonds = (least: number, most: number, chance: number): Content =>
    some([diamond(1).resId], least, most, chance);

/* Fragments of anyone or anything of a colour. */
const above = (key: 'heroFragment' | 'buildFragment' | 'skillFragment', ids: number[]): number[] =>
    ids.map((id) => id + rowOf(idConfig, key).fragmentFormula);
/**
 * For tables keyed by resId; skills have an id instead, which is why drills filters for itself.
 */
const idsOf = (rows: readonly { resId: number; quality: number }[], quality: number): number[] =>
    rows.filter((row) => row.quality === quality).map(({ resId }) => resId);
/**
 * Ignored heroes stay out of every box filled by colour. 传奇档案 gets round this by listing its ids
 * by hand.
 */
const played = hero.rows.filter(({ ignore }) => !ignore);
const heroFragments = (quality: number): number[] => above('heroFragment', idsOf(played, quality));
/**
 * Buildings whose time is zero or absent are left out, so no box offers their fragments.
 */
const earning = building.rows.filter(({ time }) => time);
const buildings = (quality: number): number[] => above('buildFragment', idsOf(earning, quality));
/**
 * Skills of other types have no fragments in boxes.
 */
const learned = skills.filter(({ type }) => [SkillType.front, SkillType.rear, SkillType.assist].includes(type));
const drills = (quality: number): number[] =>
    above(
        'skillFragment',
        learned.filter((skill) => skill.quality === quality).map(({ id }) => id),
    );

/**
 * Used as one row, the four share its chance: in 青铜宝箱 it is 120 of a thousand for all of them
 * together, not for each.
 */
const badges = '步兵徽章 骑兵徽章 射手徽章 战车徽章';

/** Boxes that hold one of these things, by luck. */
export const luckyBoxes: Record<string, Content[]> = {
    破旧宝箱: [
        items('新兵手册', 3, 6, 250),
        items('罐头', 1, 3, 200),
        items('零钱袋', 1, 2, 200),
        some(heroFragments(GREEN), 1, 3, 180),
        items('5分钟加速', 1, 1, 80),
        items('蓄电池', 1, 1, 50),
        diamonds(10, 20, 30),
        items('招募令', 1, 1, 10),
    ],
    青铜宝箱: [
        items('战术笔记', 1, 3, 200),
        some(buildings(PURPLE), 10, 20, 200),
        items('现金箱', 1, 1, 130),
        items('蓄电池', 1, 2, 70),
        items('粗制强化石', 3, 6, 50),
        some(heroFragments(BLUE), 1, 3, 120),
        items(badges, 2, 4, 120),
        items('招募令', 1, 1, 60),
        some(drills(GREEN), 2, 4, 30),
        diamonds(30, 50, 20),
    ],
    白银宝箱: [
        items('将军回忆录', 2, 4, 160),
        some(buildings(ORANGE), 15, 25, 160),
        some(heroFragments(PURPLE), 1, 3, 140),
        items('现金箱', 4, 8, 110),
        items('军粮', 2, 4, 100),
        items('突破石', 8, 15, 60),
        items('精制强化石', 4, 8, 30),
        items('招募令', 2, 4, 80),
        items('1小时加速', 1, 1, 70),
        some(drills(BLUE), 3, 6, 60),
        diamonds(80, 120, 30),
    ],
    黄金宝箱: [
        some(heroFragments(ORANGE), 2, 3, 200),
        items('图纸筒', 2, 3, 180),
        items('运钞箱', 3, 6, 120),
        items('半封遗书', 1, 3, 120),
        items('合金锭', 2, 4, 70),
        items('完美强化石', 6, 10, 40),
        items('卡车电瓶', 1, 3, 90),
        some(drills(PURPLE), 5, 10, 80),
        items('高级招募令', 1, 1, 60),
        diamonds(200, 300, 40),
    ],
    王者宝箱: [
        some(heroFragments(RED), 3, 6, 250),
        some(buildings(RED), 60, 90, 200),
        items('合金锭', 8, 12, 130),
        some(drills(ORANGE), 10, 20, 120),
        items('王者强化石', 8, 14, 100),
        items('高级招募令', 2, 2, 90),
        items('特别招募令', 1, 1, 60),
        diamonds(600, 1000, 50),
    ],
    月度补给箱: [
        items('将军回忆录', 3, 5, 300),
        items('招募令', 2, 4, 250),
        items('军粮', 3, 6, 200),
        items('突破石', 10, 20, 150),
        items('白银宝箱', 1, 1, 100),
    ],
};

/** Boxes from which the player takes what he likes. */
export const openBoxes: Record<string, Content[]> = {
    图纸筒: [some([PURPLE, ORANGE, RED].flatMap(buildings), 20, 20, 0)],
    人事档案: [some(heroFragments(PURPLE), HERO_FRAGMENTS[PURPLE]!, HERO_FRAGMENTS[PURPLE]!, 0)],
    /** Those who have been on stage; the last one comes beside the box. */
    传奇档案: [some(above('heroFragment', [640001, 640002, 640003, 640004]), 25, 25, 0)],
    绝密档案: [some([...heroFragments(ORANGE), ...heroFragments(RED)], 40, 40, 0)],
};
