import { enumAttribute } from '#app/generated/refGen/RefEnum';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { ONLY } from '#app/ref/skillRules';
import { techBonus, TechEffect } from '#app/game/model/tech/techRules';
import type { CmdEquip, CmdHero, CmdHeroSoldierInfo, CmdSoldierTech, CmdTech } from '#protobuf/messages';
import { talentsIn } from './heroRules';
import { SKILL_TYPES, skillsInUse } from './heroSkillRules';
import { adjutantOf, type Adjutant } from './secondGeneralRules';
import { gradeBonuses } from './tacticsRules';

/* How strong a hero is, with all that he wears and knows. Every power that players read comes from here. */

/** What a player has that makes his heroes strong. */
export interface Means {
    readonly heroes: readonly CmdHero[];
    readonly equips: readonly CmdEquip[];
    readonly techs: readonly CmdTech[];
    readonly soldierTechs: readonly CmdSoldierTech[];
    /** What cities of his force add to all of its heroes. */
    readonly land: readonly Bonus[];
    readonly season: number;
}

/** A better value of an attribute, as the tables write it; `type` names whom alone it is for, by `ONLY`. */
export interface Bonus {
    readonly attribute: number;
    readonly value: number;
    readonly type?: number;
}

/** One of the two rows of soldiers. */
export interface RowStrength {
    /** Of the soldiers; research raises it. */
    readonly level: number;
    readonly attack: number;
    readonly defence: number;
    readonly speed: number;
    /** How many soldiers it has when it is full. */
    readonly armyNumber: number;
    readonly adjutant?: Adjutant;
}

/** Command, might, wits and charm: with them heroes measure themselves in a fight. */
const ATTRIBUTES = ['troops', 'strength', 'intelligence', 'charm'] as const;
type Attributes = Pick<CmdHero, (typeof ATTRIBUTES)[number]>;

export interface Strength {
    readonly attributes: Attributes;
    /** In front, and behind. */
    readonly rows: readonly RowStrength[];
    /** What counts only in a fight or on the way there: harm, crit, march speed... */
    readonly bonuses: readonly Bonus[];
    readonly power: number;
}

/** Research that raises the level of soldiers, by their kind. */
const NEW_EQUIPMENT = {
    500001: 'infantryTechList',
    500002: 'cavalryTechList',
    500003: 'archerTechList',
    500004: 'chariotTechList',
} as const;

const [FRONT, REAR] = [ONLY.indexOf('前军'), ONLY.indexOf('后军')];
/** The fields of a hero that hold his equipment, from the weapon on. */
export const SLOTS = ['weapon', 'hat', 'jacket', 'pants', 'vehicle'] as const;

/** What is counted into the rows themselves: plain amounts, and thousandths on top. */
const AMOUNTS = ['attack', 'defence', 'armyNumber'] as const;
const RATES = { attack: 'attackRate', defence: 'defenceRate', armyNumber: 'armyRate' } as const;
const COUNTED: number[] = [...AMOUNTS, ...Object.values(RATES), 'speed' as const].map((key) => enumAttribute[key]);

export function strengthOf(hero: CmdHero, means: Means, ref: RefBase): Strength {
    const row = ref.RefMgrhero.getRef('resId', hero.resId)!;
    const adjutants = hero.cmdHeroSoldierInfo.map(({ heroId }, place) => {
        const second = heroId && means.heroes.find(({ resId }) => resId === heroId);
        return second ? adjutantOf(second, place, ref) : undefined;
    });
    const bonuses: Bonus[] = [
        ...talentsOf(hero, row, means.season, ref),
        ...(ref.RefMgrtitle.getRef('resId', hero.titleId)?.attribute ?? []),
        ...tacticsOf(hero, ref),
        ...sharedBy(means, ref),
        ...adjutants.flatMap((one) => one?.bonus ?? []),
        ...equipmentOf(hero, means, ref),
    ];
    const attributes = attributesOf(hero, row, bonuses, ref);

    const kinds = hero.cmdHeroSoldierInfo.map((info, place) => meansRow(info, place, ref));
    const raw = hero.cmdHeroSoldierInfo.map((info) => grownSoldiers(info, hero, means, ref));
    const rows = raw.map(({ level, speed, grown }, place) => {
        const of = (key: keyof typeof enumAttribute): number => total(bonuses, enumAttribute[key], kinds[place]!);
        const kind = kindOf(hero.cmdHeroSoldierInfo[place]!.resId, ref);
        const [attack, defence, armyNumber] = AMOUNTS.map((key) =>
            Math.round((grown[key] + (row[key][kind] ?? 0) + of(key)) * (1 + of(RATES[key]) / 1000)),
        ) as [number, number, number];
        return { level, attack, defence, speed: speed + of('speed'), armyNumber, adjutant: adjutants[place] };
    });

    const ofSoldiers = bonuses.filter(({ attribute }) => attribute > enumAttribute.troops);
    const worth = (attribute: number): number => ref.RefMgrattribute.getRef('id', attribute)?.fightPower ?? 0;
    const help =
        sum(ATTRIBUTES, (key) => attributes[key] * worth(enumAttribute[key])) +
        // What is for one row of the two counts half.
        sum(ofSoldiers, (one) => (one.value * worth(one.attribute) * kinds.filter((is) => is(one)).length) / 2);
    const skills = [
        ...SKILL_TYPES.flatMap((type) => skillsInUse(hero, type, means.heroes, ref)),
        ...adjutants.flatMap((one) => one?.skills ?? []),
    ];
    const mastery = sum(skills, (id) => ref.RefMgrskill.getRef('resId', id)?.fightPower ?? 0);
    return {
        attributes,
        rows,
        bonuses: ofSoldiers.filter(({ attribute }) => !COUNTED.includes(attribute)),
        power: powerOf(rows, help / MILLION, mastery / MILLION),
    };
}

const MILLION = 1e6;

/**
 * Fits how fights end: more soldiers win more of them than better ones, and whatever helps makes all of them worth more.
 * So the same bonus brings a strong hero more power than a weak one. Skills count twice, since whoever has learned to
 * strike also knows how to take cover.
 */
function powerOf(rows: readonly RowStrength[], help: number, mastery: number): number {
    const soldiers = sum(rows, ({ armyNumber, attack, defence }) => armyNumber * (attack * defence) ** 0.22);
    return Math.round(72 * (soldiers * (1 + help) * (1 + mastery) ** 2) ** 0.53);
}

/** The level of a kind of soldiers, which research raises. */
export function soldierLevel(soldierId: number, techs: readonly CmdTech[], ref: RefBase): number {
    const key = NEW_EQUIPMENT[soldierId as keyof typeof NEW_EQUIPMENT];
    const list: readonly number[] = key ? ref.RefMgrgameConfig.getRef('key', key).value : [];
    return 1 + list.filter((id) => techs.some(({ resId, level }) => resId === id && level > 0)).length;
}

// ---- what soldiers have grown by, before anything is added in thousandths

type Grown = Record<(typeof AMOUNTS)[number], number>;

function grownSoldiers({ resId, grade }: CmdHeroSoldierInfo, hero: CmdHero, means: Means, ref: RefBase) {
    const level = soldierLevel(resId, means.techs, ref);
    const kind = kindOf(resId, ref);
    const own = ref.RefMgrsoldierLevel.getRef(['resId', 'level'], resId, level);
    const tech = means.soldierTechs.find((one) => one.resId === resId);
    const star = ref.RefMgrheroStar.getRef('grade', hero.grade);
    const sources = [
        own,
        ref.RefMgrheroLevel.getRef(['soldierType', 'level'], resId, hero.level),
        ref.RefMgrsoldierGrade.getRef(['resId', 'grade'], resId, grade),
        tech && ref.RefMgrsoldierTech.getRef(['resId', 'level'], resId, tech.level),
    ];
    const grown = Object.fromEntries(
        AMOUNTS.map((key) => [key, (star?.[key][kind] ?? 0) + sum(sources, (one) => one?.[key] ?? 0)]),
    ) as Grown;
    return { level, speed: own?.speed ?? 0, grown };
}

/** The place of a kind of soldiers in its table, which lists of values by kind follow. */
const kindOf = (soldierId: number, ref: RefBase): number =>
    ref.RefMgrsoldier.getRefAll().findIndex(({ resId }) => resId === soldierId);

/** Tells which bonuses are for a row of soldiers. */
function meansRow({ resId }: CmdHeroSoldierInfo, place: number, ref: RefBase): (bonus: Bonus) => boolean {
    const kind = kindOf(resId, ref) + 1;
    return ({ type = 0 }) => type === 0 || type === kind || type === (place ? REAR : FRONT);
}

// ---- the four attributes

function attributesOf({ level }: CmdHero, row: RefRows['hero'], bonuses: readonly Bonus[], ref: RefBase): Attributes {
    const { value: rate } = ref.RefMgrgameConfig.getRef('key', 'heroLevelRate');
    const of = (key: keyof Attributes): number =>
        Math.round(row[key] * (1 + (rate * (level - 1)) / 1000)) + total(bonuses, enumAttribute[key]);
    return { troops: of('troops'), strength: of('strength'), intelligence: of('intelligence'), charm: of('charm') };
}

// ---- what adds to it

function talentsOf({ evolute }: CmdHero, row: RefRows['hero'], season: number, ref: RefBase): Bonus[] {
    const { born, awakened } = talentsIn(season, row);
    return [...born.ids, ...(evolute ? awakened.ids : [])].flatMap(
        (id) => ref.RefMgrheroTalent.getRef('id', id)?.attribute ?? [],
    );
}

/** The tactic that he uses. What it does against others, only a fight can tell. */
function tacticsOf({ tlCmdHeroStrategyInfo }: CmdHero, ref: RefBase): Bonus[] {
    const used = tlCmdHeroStrategyInfo.find(({ select }) => select);
    if (!used) return [];
    const level = ref.RefMgrstrategy.getRef(['id', 'level'], used.id, used.level);
    return [...(level?.attributeBase ?? []), ...(level?.attributeHigh ?? []), ...gradeBonuses(used, ref)];
}

/** What all heroes of a player have in common is worked out once for all of them. */
const shared = new WeakMap<Means, Bonus[]>();

function sharedBy(means: Means, ref: RefBase): Bonus[] {
    const known = shared.get(means);
    if (known) return known;
    const bonuses = [...legendsOf(means.heroes, ref), ...researchOf(means.techs, ref), ...means.land].filter(
        ({ value }) => value,
    );
    shared.set(means, bonuses);
    return bonuses;
}

/** Legends raise all heroes of their player. */
const legendsOf = (heroes: readonly CmdHero[], ref: RefBase): Bonus[] =>
    heroes.flatMap(({ resId, grade }) => {
        const rows = ref.RefMgrheroAttribute.getTlRef('heroId', resId);
        return rows?.findLast(({ star }) => star <= grade)?.attribute ?? [];
    });

function researchOf(techs: readonly CmdTech[], ref: RefBase): Bonus[] {
    return ref.RefMgrsoldier.getRefAll().flatMap(({ resId }, kind) => [
        { attribute: enumAttribute.attackRate, value: techBonus(techs, ref, TechEffect.attack, resId), type: kind + 1 },
        {
            attribute: enumAttribute.defenceRate,
            value: techBonus(techs, ref, TechEffect.defence, resId),
            type: kind + 1,
        },
    ]);
}

/** The pieces that a hero wears, from the weapon on. */
export function wornBy(hero: CmdHero, equips: readonly CmdEquip[]): CmdEquip[] {
    return SLOTS.flatMap((slot) => equips.find(({ commonId }) => commonId === hero[slot]) ?? []);
}

function equipmentOf(hero: CmdHero, { equips }: Means, ref: RefBase): Bonus[] {
    const worn = wornBy(hero, equips);
    const ids = worn.map(({ commonId }) => commonId);
    const suits = (ref.RefMgrequipTalent.getTlRef('type', 2) ?? []).filter(({ condition }) =>
        condition.every(({ value = 0, equipIds = [] }) => equipIds.filter((id) => ids.includes(id)).length >= value),
    );
    const pieces = worn.flatMap(({ resId, level, tlCmdEquipRefine }) => {
        const piece = ref.RefMgrequip.getRef('resId', resId)!;
        const strengthened = (ref.RefMgrequipLevel.getTlRef('type', piece.type) ?? []).filter(
            (one) => one.level <= level,
        );
        return [
            ...piece.skillBase.flatMap((id) => ref.RefMgrequipTalent.getRef('id', id)?.attribute ?? []),
            ...(strengthened.at(-1)?.attributeBase ?? []),
            ...strengthened.flatMap(({ attributeHigh }) => attributeHigh),
            ...tlCmdEquipRefine.flatMap((one) => ref.RefMgrequipRefine.getRef('resId', one.resId)?.attribute ?? []),
        ];
    });
    return [...suits.flatMap(({ attribute }) => attribute), ...pieces];
}

// ---- sums

const total = (bonuses: readonly Bonus[], attribute: number, isMeant: (bonus: Bonus) => boolean = () => true): number =>
    sum(bonuses, (one) => (one.attribute === attribute && isMeant(one) ? one.value : 0));

const sum = <T>(list: readonly T[], of: (one: T) => number): number => list.reduce((total, one) => total + of(one), 0);
