import { ScriptObject } from '#framework/base/ScriptObject';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { BattleActionData, BattleBuffData, BattleNeeds } from '../data/battleActions';
import type { BattleDataBase } from '../data/BattleDataBase';

/* Which steps show a skill, an immunity or a state. All of it stands in tables. */

export type AniStep = RefRows['skillEffectAniStep'];
export type AniEffect = NonNullable<AniStep['tlParam']>[number];

const stepsNamed = (ani: string | undefined): readonly AniStep[] =>
    (ani && DI.Ref.RefMgrskillEffectAniStep.getTlRef('ani', ani)) || [];

/** The steps of an action: those of the skill that has kept the enemy from it, or else its own. Soldiers may have others. */
export function getRefSkillEffectAni(
    data: BattleDataBase | undefined,
    { skillResId, immuneSkillId, roleId, heroResId, targetType }: BattleActionData,
): readonly AniStep[] {
    if (immuneSkillId) return stepsNamed(DI.Ref.getRefSkillEffectAni(immuneSkillId)?.ani);
    const row = DI.Ref.getRefSkillEffectAni(skillResId);
    if (!row?.ani && !row?.buffAni) ScriptObject._log.warn('技能效果没配置: ', skillResId);
    if (!row?.ani) return [];
    const group = data?.getBattleSoldier(roleId, heroResId, targetType);
    const variant =
        group &&
        row.ani2?.find(({ soldierType, soldierLevel: [from = 0, to = -1], npc }) => {
            const isLevel = group.level >= from && (to === -1 || group.level <= to);
            return soldierType === group.resId && isLevel && (npc === undefined || !!npc === group.npc);
        });
    return stepsNamed(variant?.ani ?? row.ani);
}

const visibleAni = (attribute: number | undefined): string | undefined => {
    const row = attribute === undefined ? undefined : DI.Ref.RefMgrskillBuff.getRef('id', attribute);
    return row?.clientEffectShow ? row.effectAni : undefined;
};

/** The steps of a state that soldiers are in: its own, or else those that its skill has for it. */
export function getBuffRefSkillEffectAni({
    skillResId,
    skillEffectResId,
    attributeId,
}: BattleBuffData): readonly AniStep[] {
    const steps = stepsNamed(visibleAni(attributeId));
    return steps.length ? steps : stepsNamed(DI.Ref.getRefSkillEffectAni(skillResId)?.buffAni?.[skillEffectResId]);
}

function stepsFor({ skills, attributes }: BattleNeeds): Set<AniStep> {
    const anis = [...attributes].map(visibleAni);
    for (const skill of skills) {
        const { ani, ani2 = [], buffAni = {} } = DI.Ref.getRefSkillEffectAni(skill) ?? {};
        anis.push(ani, ...ani2.map((variant) => variant.ani), ...Object.values(buffAni));
    }
    return new Set(anis.flatMap(stepsNamed));
}

/** The packages of all effects that will show. */
export function getBattleSkillRes(needs: BattleNeeds): Set<string> {
    const urls = [...stepsFor(needs)].flatMap((step) => effectsOf(step).flatMap(({ url }) => url ?? []));
    return new Set(urls.map((url) => FairyMgr.instance.parseUrl(url)[0]));
}

/** All blows that will be heard. */
export const getBattleSounds = (needs: BattleNeeds) =>
    new Set([...stepsFor(needs)].flatMap(({ param: { sound } }) => sound ?? []));

const effectsOf = (step: AniStep): AniEffect[] =>
    [
        step.tlParam,
        step.tlFrontParam,
        step.tlBackParam,
        step.tlNearParam,
        step.tlNearFrontParam,
        step.tlNearBackParam,
    ].flatMap((list) => list ?? []);
