import { inColor } from '#app/game/uiBase/inColor';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { ONLY } from '#app/ref/skillRules';

const FORCE_COLORS: Record<number, string> = { 1: '#8BFF5E', 2: '#5C9DFF', 3: '#FE4444', 4: '#FFA34F' };
/** By the grade of a tactic, from 1. */
const GRADES = ['', '白色', '绿色', '蓝色', '紫色', '橙色', '红色'];
/** By `When` a skill acts. */
const EVENTS = ['', '战斗开始时', '每回合开始时', '士兵攻击时', '士兵受到攻击时'];

/** Names and words in the colours that they have everywhere, for rich texts. What nobody knows is an empty text. */
export const CommonUtils = {
    getForceNameStr(forceId: number): string {
        const force = DI.Ref.RefMgrforce.getRef('id', forceId);
        return force ? StringUtil.format(FW.G_W(inColor(FORCE_COLORS[forceId]!, '{0}')), force.name) : '';
    },

    /** A text in the colour of a quality. */
    ChangeTxtByQ(quality: number, text: string): string {
        return inColor(CommonUtils.GetColorByQualityReStr(quality), text);
    },

    /** "#" and six digits. */
    GetColorByQualityReStr(quality: number): string {
        return DI.Ref.RefMgrresitemquality.getRef('quality', quality)?.color ?? '#ffffff';
    },

    /** The soldiers that a bonus is for. */
    getHeroTacticsSolidNameStr(type: number): string {
        return FW.G_W(ONLY[type] ?? '');
    },

    /** The colour of a tactic, in words of that colour. */
    getHeroTacticsColorNameStr(grade: number): string {
        const name = GRADES[grade];
        return name ? CommonUtils.ChangeTxtByQ(grade - 1, FW.G_W(name)) : '';
    },

    /** When a skill acts. */
    getSkillConditionEventStr(event: number): string {
        return FW.G_W(EVENTS[event] ?? '');
    },
};
