/*
 * Turns a player's stored hero into the fixed set of values that a battle works with. Strength,
 * rows and bonuses are calculated once from the hero and his role's means, then joined with the
 * skills in use, the chosen tactics and the visible suit. Nothing is written back to the role.
 */
import { seenSuit } from '#app/game/model/equip/equipRules';
import { skillsInUse } from '#app/game/model/hero/heroSkillRules';
import { strengthOf } from '#app/game/model/hero/strengthRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { SkillType } from '#app/ref/skillRules';
import { meansOf, type Surroundings } from '../player/heroes';
import type { Role } from '../state';
import type { Fighter, FighterRow } from './Fighter';

interface World {
    state: Surroundings;
    ref: RefBase;
}

/** A player's hero as he enters a fight: with the soldiers that he has now, or with full rows where fights cost none. */
export function fighterOf(role: Role, heroId: number, { state, ref }: World, isFull = false): Fighter {
    const hero = role.CmdHero[heroId]!;
    const means = meansOf(role, state, ref);
    const { attributes, rows, bonuses } = strengthOf(hero, means, ref);
    const skills = (...types: SkillType[]): number[] =>
        types.flatMap((type) => skillsInUse(hero, type, means.heroes, ref));
    // A hero without an entry here counts as having no soldiers, which matters only when isFull is
    // off.
    const { firstSoldierNumber = 0, secondSoldierNumber = 0 } = role.heroesInWorld[heroId] ?? {};
    const there = [firstSoldierNumber, secondSoldierNumber];

    // Place 0 is the front and 1 the rear. Soldiers are capped by what the row can hold: 1200
    // there with room for 900 enter as 900, while 400 stay 400.
    const fighterRow = (place: 0 | 1, own: SkillType): FighterRow => {
        const { level, attack, defence, speed, armyNumber, adjutant } = rows[place]!;
        return {
            resId: hero.cmdHeroSoldierInfo[place]!.resId,
            level,
            attack,
            defence,
            speed,
            life: isFull ? armyNumber : Math.min(there[place]!, armyNumber),
            initLife: armyNumber,
            skills: skills(own),
            assistSkills: adjutant?.skills ?? [],
            assistantResId: adjutant?.heroId ?? 0,
        };
    };
    const tactics = hero.tlCmdHeroStrategyInfo.find(({ select }) => select);
    // Bond skills are listed whoever else is in the team; championOf later drops those whose
    // partners are absent.
    return {
        roleId: role.CmdRole.id,
        roleName: role.CmdRole.name,
        heroResId: heroId,
        heroLevel: hero.level,
        force: role.CmdRole.force,
        evolute: hero.evolute,
        attributes: [attributes.strength, attributes.intelligence, attributes.charm, attributes.troops],
        titleId: hero.titleId,
        armyId: 0,
        rows: [fighterRow(0, SkillType.front), fighterRow(1, SkillType.rear)],
        skills: skills(SkillType.hero, SkillType.assist, SkillType.bond),
        bonuses,
        ...seenSuit(hero, means.equips, ref),
        ...(tactics && { tactics: { id: tactics.id, level: tactics.level, grade: tactics.grade } }),
    };
}
