/*
 * Builds the stages of the hero relics, each around one hero whose traces are found there. The
 * stage number decides everything else: the hero, the five armies, the opening day and the
 * background. Five rewards follow, growing with the star; the last two add fragments of that
 * hero's own skill.
 */
import { goodsList, int, list, picture, ref, rowOf, table, text } from '#tools/ref/table';
import { range } from './_curves';
import { item, power, supplies } from './_goods';
import { heroes, type HeroName } from './_heroes';
import { skillNamed } from './_skills';
import idConfig from './idConfig';

/**
 * `duplicateArmy` and `duplicateChapter` also cover 34 stages. Raising the number only here would
 * name armies that have no row there.
 */
const STAGES = 34;
/**
 * The backgrounds are numbered from 1 to 6 and then repeat: stage 6 shows 6, stage 7 shows 1
 * again.
 */
const PICTURES = 6;

/** Whose traces are found, stage by stage. The first ones come again at the end. */
const people: readonly HeroName[] = [
    '雪莉',
    '贺通',
    '葛净',
    '祝拔萃',
    '唐扣',
    '闻笛',
    '纪时',
    '石守桥',
    '阿准',
    '岳满山',
    '顾微',
    '秦溪',
    '段一刀',
    '雷不动',
    '崔进站',
    '阿朵',
    '柳一手',
    '桑柚',
    '温书',
    '楚河',
    '常胜',
    '骆青',
    '吴墙',
    '甄甜',
    '盖九城',
    '晏归',
    '霍婆婆',
    '袁欢',
    '毕昴',
    '叶秘书',
];

/** Fragments of a skill that the hero of a stage knows. */
const fragments = (name: HeroName, number: number) => ({
    resId: skillNamed(heroes[name].skills[2]).id + rowOf(idConfig, 'skillFragment').fragmentFormula,
    number,
});

/** What every star brings. */
const reward = (star: number, stones: number) => [
    power(10_000 * star),
    supplies(20_000 * star),
    item('突破石', stones),
];

/** The stages of the hero relics. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        armyId: list(ref('duplicateArmy')),
        heroId: ref('hero'),
        iconId: picture,
        levelName: text,
        openDay: int,
        openDay_2: int,
        starReward1: goodsList,
        starReward2: goodsList,
        starReward3: goodsList,
        starReward4: goodsList,
        starReward5: goodsList,
    },
    standsFor: ['heroId'],
    rows: range(1, STAGES).map((resId) => {
        // With 30 names, stage 30 takes the last one and stages 31 to 34 take the first four
        // again.
        const name = people[(resId - 1) % people.length]!;
        // Army ids follow the numbering of `duplicateArmy`, five to a stage: stage 2 has 6 to 10,
        // stage 34 has 166 to 170.
        return {
            resId,
            levelName: name,
            heroId: heroes[name].resId,
            openDay: resId,
            openDay_2: 1,
            armyId: range(5 * resId - 4, 5 * resId),
            iconId: `英雄遗迹_背景关卡${((resId - 1) % PICTURES) + 1}.jpg`,
            starReward1: [...reward(1, 10), item('30分钟加速', 1)],
            starReward2: [...reward(2, 10), item('8小时加速', 1)],
            starReward3: [...reward(3, 10), item('蓄电池', 1)],
            starReward4: [...reward(4, 20), fragments(name, 10)],
            starReward5: [...reward(5, 20), fragments(name, 20)],
        };
    }),
});
