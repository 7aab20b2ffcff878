import type { CmdTech } from '#protobuf/messages';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';

/** What research raises, in thousandths: the `type` of its effects. */
export enum TechEffect {
    /** Of all buildings. */
    income = 1,
    /** These two are for the kind of soldiers that `subType` names, or for all. */
    attack,
    defence,
    /** Of a tap on the bank. */
    bank,
    /** Of the defence line, while nobody plays. */
    supplies,
    power,
    /** The speed of research. */
    research,
    /** Opens one more slot for the skills of every hero. */
    skillSlot,
}

type TechLevel = RefRows['techLevel'];

/** All that the player's research adds to one thing. */
export function techBonus(techs: readonly CmdTech[], ref: RefBase, effect: TechEffect, subType = 0): number {
    const effects = techs.flatMap(({ resId, level }) => levelOf(resId, level, ref)?.effect ?? []);
    const meant = effects.filter((one) => one.type === effect && [0, subType].includes(one.subType));
    return meant.reduce((sum, { number = 0 }) => sum + number, 0);
}

export const levelOf = (resId: number, level: number, ref: RefBase): TechLevel | undefined =>
    ref.RefMgrtechLevel.getRef(['resId', 'level'], resId, level);

/** Milliseconds that a level takes the player, whose force may research so much faster since it holds the capital. */
export function researchTime(
    { consumeTime }: TechLevel,
    techs: readonly CmdTech[],
    ref: RefBase,
    capital: number,
): number {
    return Math.ceil((consumeTime * 1000) / (1 + techBonus(techs, ref, TechEffect.research) / 1000 + capital));
}

/** Other research that has to be done before. */
export function lackingTechs({ needPlayerTechLevel }: TechLevel, techs: readonly CmdTech[]) {
    return needPlayerTechLevel.filter(({ resId, level }) => !techs.some((t) => t.resId === resId && t.level >= level));
}

/** Diamonds that finish a research with so many milliseconds left. */
export const researchDiamonds = (ms: number, ref: RefBase): number =>
    Math.ceil(Math.max(ms, 0) / 1000 / ref.RefMgrgameConfig.getRef('key', 'techSpeedUpCdCost').value);

/** The one that is being researched. */
export const runningTech = (techs: readonly CmdTech[]): CmdTech | undefined =>
    techs.find(({ levelUpEndTime }) => levelUpEndTime);
