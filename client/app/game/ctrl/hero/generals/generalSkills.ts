/*
 * Fills two small detail layers, one for an active skill and one for a passive skill, and makes a
 * proxy for each. An init method takes the skill's row and a level from its params, draws the icon
 * and the name, then gets the level text and the description from the same two helpers. The active
 * layer has one more text, which tells what event sets the skill off.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { CommonUtils } from '#app/game/ctrl/utils/CommonUtils';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

type SkillRow = RefRows['skill'];
export interface ActiveSkillParams {
    refActiveSkill: SkillRow;
    skillLevel: number;
}
export interface PassiveSkillParams {
    refSkill: SkillRow;
    skillLevel: number;
}

/** What the skill does at a level. */
const descOf = ({ resId }: SkillRow, level: number): string =>
    DI.Ref.RefMgrskill.getRef('resId', resId + level)?.desc ?? '';

/**
 * The highest level is the number of rows that share the commonId, less one: eleven rows at level
 * 3 give `3/10`. The commonId must have rows in the table.
 */
const levelInWords = ({ commonId }: SkillRow, level: number): string =>
    `${FW.G_W('等级')}: ${level}/${DI.Ref.RefMgrskill.getTlRef('commonId', commonId)!.length - 1}`;

/** What a second general does in battle, and when. */
export class LayerHeroGeneralActiveSkillInfo extends GameLayer.of(
    'ui://英雄新/组件_英雄副将_主动技能详情',
)<ActiveSkillParams> {
    static override readonly __cname = 'LayerHeroGeneralActiveSkillInfo';

    override init({ refActiveSkill: skill, skillLevel }: ActiveSkillParams): void {
        const { com } = this;
        com.tm('com_item_skill').updateByRefId(skill.resId);
        com.tm('com_item_skill').hideLv();
        com.tm('文本_主动技能').text = `${skill.name} ${skillLevel}`;
        com.tm('文本_等级').text = levelInWords(skill, skillLevel);
        // A row without an event is looked up as event 0.
        const event = CommonUtils.getSkillConditionEventStr(skill.event ?? 0);
        com.tm('文本_发动').setVar('type', event).flushVars();
        // The description is found at the skill's resId plus the level, so resId 5000 at level 3
        // reads row 5003. If there is no such row, the text is left empty.
        com.tm('文本_技能说明').text = descOf(skill, skillLevel);
        com.toCenter();
    }
}

export const ProxyHeroGeneralActiveSkillInfo = GameLayerProxy.of(
    'ProxyHeroGeneralActiveSkillInfo',
    LayerHeroGeneralActiveSkillInfo,
);

/** What the soldiers of a second general are known for. */
export class LayerHeroGeneralPassiveSkillInfo extends GameLayer.of(
    'ui://英雄新/组件_英雄副将_被动技能详情',
)<PassiveSkillParams> {
    static override readonly __cname = 'LayerHeroGeneralPassiveSkillInfo';

    override init({ refSkill: skill, skillLevel }: PassiveSkillParams): void {
        const { com } = this;
        com.tm('com_item_skill').updateByRefId(skill.resId);
        com.tm('com_item_skill').hideLv();
        com.tm('文本_主动技能').text = `${skill.name} ${skillLevel}`;
        com.tm('文本_等级').text = levelInWords(skill, skillLevel);
        com.tm('文本_技能说明').text = descOf(skill, skillLevel);
        com.toCenter();
    }
}

export const ProxyHeroGeneralPassiveSkillInfo = GameLayerProxy.of(
    'ProxyHeroGeneralPassiveSkillInfo',
    LayerHeroGeneralPassiveSkillInfo,
);
