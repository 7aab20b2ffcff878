/*
 * Shows one technology with its next level's effect, needs, time and price, and starts, speeds up
 * or finishes its research. Nothing but the id is kept: level, next row, state and time are worked
 * out from the models on each access, so the same getters serve drawing and taps. Cache events
 * redraw the whole view, while a one-second timer moves only the bar and the diamond price. Both
 * ways of starting a research meet in `begin`, which checks the goods.
 */
import { inColor } from '#app/game/uiBase/inColor';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { TimeUtil } from '#app/utils/TimeUtil';
import { LevelUpType } from '#app/game/model/tech/ModelTech';
import { lackingTechs, levelOf, researchDiamonds, researchTime } from '#app/game/model/tech/techRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { showResearch } from './showResearch';

interface TechLevelParams {
    resId: number;
}

const SHORT = '#f0705c';

/** One technology: what its next level brings and takes, or the research while it runs. Follows both. */
export class PanelTechLevel extends GamePanel.of('ui://科技/组件_科技_升级')<TechLevelParams> {
    static override readonly __cname = 'PanelTechLevel';
    private resId = 0;

    override init({ resId }: TechLevelParams): void {
        this.resId = resId;
        const { com } = this;
        this.setTitle(DI.ModelMgr.ModelTech.getTechInfo(resId).name);
        com.tm('item').updateByRefId(resId);
        com.tm('btn_level').setClick(this.levelUp, this);
        com.tm('btn_finish').setClick(this.finish, this);
        com.tm('btn_speed').setClick(() => DI.CtrlMgr.CtrlCommon.techSpeed.load(resId), this);
        com.tm('btn_help').setClick(() => DI.ModelMgr.ModelTech.requestTechHelp(), this);
        DI.CacheMgr.setEventChange('CmdTech', this, this.updateView);
        // The role matters too, because the price is red or plain depending on what the player
        // owns.
        DI.CacheMgr.setEventChange('CmdRole', this, this.updateView);
        this.toolSet.addTimer(1000, this.updateTime, this);
        this.updateView();
    }

    /**
     * Undefined at the highest level, where the table has no row for level + 1. Users of it have
     * to handle that.
     */
    private get next(): RefRows['techLevel'] | undefined {
        return levelOf(this.resId, DI.ModelMgr.ModelTech.getTechInfo(this.resId).level + 1, DI.Ref);
    }
    /**
     * Compares with the research now under way, so it is false for this technology while another
     * one is being studied.
     */
    private get isRunning(): boolean {
        return DI.ModelMgr.ModelTech.getLevelingCmdTech()?.resId === this.resId;
    }
    /** Milliseconds that the research takes, or still has to go. */
    private get time(): number {
        // At the highest level nothing is left to research, so the time is 0.
        if (!this.next) return 0;
        const { endTime } = DI.ModelMgr.ModelTech.getTechInfo(this.resId);
        // While running this is what is left until `endTime`; otherwise the full duration, worked
        // out from the player's technologies and a buff rate.
        return this.isRunning
            ? endTime - TimeUtil.now()
            : researchTime(
                  this.next,
                  DI.CacheMgr.getTlCmdTech(),
                  DI.Ref,
                  DI.ModelMgr.ModelCaptialWar.getTechBuffRate(),
              );
    }

    private updateView(): void {
        const { com, next } = this;
        const { level } = DI.ModelMgr.ModelTech.getTechInfo(this.resId);
        com.setSelectedPage('状态', this.getState());
        com.setSelectedPage('求助', DI.ModelMgr.ModelTech.checkIsShowHelpBtn() ? '有' : '无');
        com.tm('text_level').setVar('level', level).flushVars();
        // A level without a row, and so without a description, reads as not yet researched.
        com.tm('text_effect').text = levelOf(this.resId, level, DI.Ref)?.desc ?? FW.G_W('尚未研究');
        com.setSelectedPage('条件', next?.needPlayerTechLevel.length ? '有' : '无');
        // Everything below describes the next level. The state page has been selected by now, so
        // the highest level still shows correctly.
        if (!next) return;
        com.tm('text_nextlevel').setVar('level', next.level).flushVars();
        com.tm('text_nexteffect').text = next.desc;
        com.tm('text_need').text = this.needsInWords(next);
        com.tm('text_time').text = TimeUtil.timeMillisecond2HMSStr(this.time);
        // The button has room for one price, the first in the list, though `isAffordable` looks at
        // the whole list.
        const price = BigNum.shortNum(next.consume[0]!.number);
        com.tm('text_cost').text = this.isAffordable(next) ? price : inColor(SHORT, price);
        this.updateTime();
    }

    private getState(): '可研究' | '研究中' | '未解锁' | '满级' {
        // Asked first, so a running research shows as running whatever `checkLevelUp` would say
        // about it.
        if (this.isRunning) return '研究中';
        const { levelUpType } = DI.ModelMgr.ModelTech.checkLevelUp(this.resId);
        if (levelUpType === LevelUpType.highest) return '满级';
        return levelUpType === LevelUpType.locked ? '未解锁' : '可研究';
    }

    private needsInWords(next: RefRows['techLevel']): string {
        const lacking = lackingTechs(next, DI.CacheMgr.getTlCmdTech());
        // One line for each need, met or not, with the player's level before the one asked for:
        // level 3 of a needed 5 ends in 3/5级, in red.
        const lines = next.needPlayerTechLevel.map((need) => {
            const { name, level } = DI.ModelMgr.ModelTech.getTechInfo(need.resId);
            const line = StringUtil.format(FW.G_W('{0} {1}/{2}级'), name, level, need.level);
            // `includes` compares by identity, so `lackingTechs` has to hand back the very objects
            // of `needPlayerTechLevel`, not copies.
            return lacking.includes(need) ? inColor(SHORT, line) : line;
        });
        return lines.join('<br/>');
    }

    private updateTime(): void {
        const { com } = this;
        const running = DI.ModelMgr.ModelTech.getLevelingCmdTech();
        // The bar needs the start and end of a research, which exist only while this one runs.
        if (running && this.isRunning) showResearch(com.tm('bar_time'), running);
        // Worked out from the time left, so it follows the clock during a research.
        com.tm('btn_finish.文本_价格').text = String(researchDiamonds(this.time, DI.Ref));
    }

    private isAffordable({ consume }: RefRows['techLevel']): boolean {
        return DI.ModelMgr.ModelRole.isItemOKByTlRef(consume);
    }

    // ---- taps

    private levelUp(): void {
        this.begin(false);
    }

    /** For diamonds the research is over at once, begun or not. */
    private finish(): void {
        const { ModelRole, ModelTech } = DI.ModelMgr;
        // The price is fixed at the tap; the clock may run on before the spending is confirmed.
        const price = researchDiamonds(this.time, DI.Ref);
        if (!ModelRole.isPropertyOKById(price, roleProperty.diamond, true)) return;
        ModelRole.spendDiamonds(FW.G_W('立即完成研究'), price, () => {
            // Decided when the callback runs, not at the tap: a running research is sped up, one
            // not begun is started and paid off in one request. The second way still takes the
            // goods check in `begin`.
            if (this.isRunning) void ModelTech.requestTechUseDiamondSpeed(this.resId);
            else this.begin(true);
        });
    }

    private begin(consumeDiamond: boolean): void {
        const { next } = this;
        // No row above means the highest level, and the tap does nothing.
        if (!next) return;
        if (this.isAffordable(next)) void DI.ModelMgr.ModelTech.requestTechLevelUp(this.resId, consumeDiamond);
        else {
            // What is short of the first price goes to the dialog for missing money, and no
            // request is sent.
            const missing = DI.ModelMgr.ModelRole.getGoldDiffer(next.consume[0]!.number);
            DI.CtrlMgr.CtrlMainCity.moneyInsufficient.load(missing);
        }
    }

    guide_getCom(): Com {
        return this.com;
    }
}

export const TechLevel = GamePanelProxy.of('TechLevel', PanelTechLevel);
