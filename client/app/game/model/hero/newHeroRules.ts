import type { RefBase } from '#app/generated/refGen/RefBase';
import { SkillType } from '#app/ref/skillRules';
import type { CmdHero, CmdHeroSkillInfo } from '#protobuf/messages';
import { bondOf, SKILL_TYPES, slotsOf } from './heroSkillRules';
import { strengthOf, type Means } from './strengthRules';

/** What somebody who has no hero yet would start from: enough to show a hero of the tables. */
export const NO_MEANS: Means = { heroes: [], equips: [], techs: [], soldierTechs: [], land: [], season: 1 };

/** A hero as he comes: level 1, with his own skills and nothing else. */
export function newHero(resId: number, means: Means, ref: RefBase): CmdHero {
    const row = ref.RefMgrhero.getRef('resId', resId)!;
    const own = {
        [SkillType.hero]: row.skills,
        [SkillType.front]: row.firstSkills,
        [SkillType.rear]: row.secondSkills,
        [SkillType.assist]: row.assistSkills,
        [SkillType.bond]: bondSkillOf(resId, ref),
    };
    const skills = SKILL_TYPES.map((type) => ({
        type,
        tlCmdHeroSkillInfo: own[type as keyof typeof own].map((commonId, index): CmdHeroSkillInfo => ({
            commonId,
            level: commonId && 1,
            index,
        })),
    }));
    const nothing = { attack: 0, defence: 0, speed: 0, armyNumber: 0 };
    const soldiers = [row.firstSoldierType, row.secondSoldierType].map((kind) => ({
        resId: kind,
        grade: 0,
        ...nothing,
        heroId: 0,
        activeLevel: 0,
        passiveLevel: 0,
        score: 0,
    }));
    const hero: CmdHero = {
        resId,
        level: 1,
        grade: 0,
        strength: 0,
        intelligence: 0,
        charm: 0,
        troops: 0,
        exp: 0,
        weapon: 0,
        hat: 0,
        jacket: 0,
        pants: 0,
        vehicle: 0,
        evolute: false,
        titleId: 0,
        mainHeroId: 0,
        cmdHeroSoldierInfo: soldiers,
        infactPower: '0',
        fetters: [],
        tlCmdHeroSkillType: skills,
        tlCmdHeroStrategyInfo: [],
        tlCmdChipState: [],
    };
    return measured(hero, means, ref);
}

/** The record with the figures that follow from everything else in it and around it. */
export function measured(record: CmdHero, means: Means, ref: RefBase): CmdHero {
    const { firstSoldierType, secondSoldierType } = ref.RefMgrhero.getRef('resId', record.resId)!;
    // He may have come when the table still gave him others to lead.
    const kinds = [firstSoldierType, secondSoldierType];
    const soldiers = record.cmdHeroSoldierInfo.map((info, place) => ({ ...info, resId: kinds[place]! }));
    // There may be more slots now.
    const skills = record.tlCmdHeroSkillType.map(({ type, tlCmdHeroSkillInfo: known }) => ({
        type,
        tlCmdHeroSkillInfo: Array.from(
            { length: slotsOf(type, ref) },
            (_, index) => known[index] ?? { commonId: 0, level: 0, index },
        ),
    }));
    const hero = { ...record, cmdHeroSoldierInfo: soldiers, tlCmdHeroSkillType: skills };
    const { attributes, rows, power } = strengthOf(hero, means, ref);
    return {
        ...hero,
        ...attributes,
        infactPower: String(power),
        cmdHeroSoldierInfo: hero.cmdHeroSoldierInfo.map((info, place) => {
            const { attack, defence, speed, armyNumber, adjutant } = rows[place]!;
            const { activeLevel = 0, passiveLevel = 0, score = 0 } = adjutant ?? {};
            return { ...info, attack, defence, speed, armyNumber, activeLevel, passiveLevel, score };
        }),
    };
}

/** What the hero does together with others; nothing when he has no bond. */
const bondSkillOf = (heroId: number, ref: RefBase): number[] =>
    bondOf(heroId, ref).length ? [ref.RefMgrheroFetters.getRef('resId', heroId)!.skillId] : [];
