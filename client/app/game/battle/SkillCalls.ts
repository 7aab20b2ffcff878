import { ResourceMgr } from '#engine/ResourceMgr';
import { ToolSet } from '#framework/base/ToolSet';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { BattleFightType } from '#app/game/model/battle/battleRules';
import type { BattleECSBase } from './BattleECSBase';
import { BattleLayerOrder } from './BattleLayerOrder';
import type { BattleActionData } from './data/battleActions';

const SHOWN = 1000;
/** A banner that doesn't say when it is over is over by then. */
const PATIENCE = 99;

/** The picture of a skill's name; skills without one aren't called out. */
const getSkillNameImage = (skillId: number): string | undefined =>
    DI.Ref.RefMgrskill.getRef('resId', skillId)?.nameImage;

/** His large picture: it has nothing behind him. */
export const portraitOf = (heroResId: number): string =>
    ResourceMgr.handlePath(DI.Ref.RefMgrhero.getRef('resId', heroResId)?.image ?? '');

/** Each shows only for a second: by then it has to be there. */
export function fetchCalls(battle: BattleECSBase, skills: Iterable<number>): void {
    for (const { heroResId } of battle.battleData?.playingHeroes ?? []) void ResourceMgr.load(portraitOf(heroResId));
    const names = [...skills].map(getSkillNameImage).filter((address) => address !== undefined);
    void battle.hold(names.map((address) => FairyMgr.instance.parseUrl(address)[0]));
}

type SkillTip = Com<'ui://战斗/组件_技能提示_左'> | Com<'ui://战斗/组件_技能提示_右'>;

interface Call {
    heroResId: number;
    skillId: number;
}

/** Heroes call out what they use, each on his side of the screen: one after the other, unless somebody interrupts. */
export class SkillCalls {
    private readonly toolSet = new ToolSet();
    private readonly shown = new Map<BattleFightType, () => void>();
    private readonly waiting = new Map<BattleFightType, Call>();

    constructor(private readonly tips: Record<BattleFightType, SkillTip>) {
        for (const tip of Object.values(tips)) tip.visible = false;
    }

    call(side: BattleFightType, heroResId: number, skillId: number, interrupts = false): void {
        if (!getSkillNameImage(skillId)) return;
        if (interrupts) this.shown.get(side)?.();
        if (this.shown.has(side)) this.waiting.set(side, { heroResId, skillId });
        else this.show(side, { heroResId, skillId });
    }

    private show(side: BattleFightType, { heroResId, skillId }: Call): void {
        const tip = this.tips[side];
        tip.tm('icon_name').url = getSkillNameImage(skillId)!;
        tip.tm('icon_hero').url = portraitOf(heroResId);
        tip.visible = true;
        tip.tmt('t0').play();
        const hide = (): void => {
            this.toolSet.removeDelay(timer);
            this.shown.delete(side);
            tip.visible = false;
        };
        const timer = this.toolSet.addDelay(SHOWN, () => {
            hide();
            const next = this.waiting.get(side);
            this.waiting.delete(side);
            if (next) this.show(side, next);
        });
        this.shown.set(side, hide);
    }

    destroy(): void {
        this.toolSet.destroy();
    }
}

/**
 * Shows two heroes who use a skill together. Calls back once, when it is over or the battle is left; false when there is
 * nothing to show.
 */
export function showPartners(
    { toolSet, uiCom }: BattleECSBase,
    { heroResId, skillResId }: BattleActionData,
    partnerId: number,
    done: () => void,
): boolean {
    const [left, right] = [portraitOf(heroResId), portraitOf(partnerId)];
    const banner = left && right ? FairyMgr.instance.createCom('ui://合体技/组件_特效_合体技', 'pool') : undefined;
    if (!banner) return false;
    banner.sortingOrder = BattleLayerOrder.hejiSkillDesc;
    banner.toFullCenterParent(uiCom);
    banner.tm('icon_name').url = getSkillNameImage(skillResId) ?? '';
    banner.tm('组件_左英雄.icon_hero').url = left;
    banner.tm('组件_右英雄.icon_hero').url = right;
    const motion = banner.tmt('t0');
    let isOver = false;
    const end = (): void => {
        if (isOver) return;
        isOver = true;
        toolSet.removeDefer(end);
        toolSet.removeDelay(timer);
        FairyMgr.instance.deleteObject(banner);
        done();
    };
    const timer = motion.length === undefined ? undefined : toolSet.addDelay(motion.length + PATIENCE, end);
    toolSet.addDefer(end);
    motion.play(end);
    return true;
}
