/*
 * Shows the gun's level and damage beside those of the next level, and raises it. The data is
 * asked for anew whenever the window comes to the top, so it is up to date after a visit to
 * another window. show keeps the reply in `gun` and works out `canlevel`, and levelUp relies on
 * both. A tap thus leads to a hint about rank, a hint about money, or the request itself, after
 * which the window closes.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { CmdPveWeaponInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { RequestPveWeaponLevelUp } from '#app/generated/requestMsg/RequestPveBattleMsg';
import { whyNotRaiseGun } from '#app/game/model/pve/lineRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** The section of the tutorial that shows where money comes from. */
const EARN_SECTION = 3950;

/** The gun: what it does now and at its next level, for which the player must have earned enough. */
export class LayerPveGunLvUp extends GameLayer.of('ui://战斗PVE/组件_PVE_加特林升级') {
    static override readonly __cname = 'LayerPveGunLvUp';
    /** The server has yet to tell about the gun. */
    requesting = false;
    /**
     * Set by show from the rules in whyNotRaiseGun. It is as old as the last answer of the server.
     */
    canlevel = false;
    private gun: CmdPveWeaponInfo | undefined;

    override init(): void {
        this.com.tm('按钮_升级').setClick(this.levelUp, this);
    }
    override becomeTop(): void {
        void this.askAnew('quietly');
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        this.requesting = true;
        const gun = await DI.ModelMgr.ModelPve.getPveWeapenInfo(how);
        this.requesting = false;
        // A reply that comes after closing isn't drawn, but still counts as an answer.
        if (gun && this.isValid) this.show(gun);
        return !!gun;
    }

    get curLv(): number {
        // Level 0 stands for a gun that the server hasn't told about yet.
        return this.gun?.level ?? 0;
    }
    /**
     * The highest level that the player's military rank allows, which may lie below the last level
     * in the table.
     */
    private get most(): number {
        return DI.CtrlMgr.CtrlMilitaryRank.maxPveWeaponLevel;
    }

    private show(gun: CmdPveWeaponInfo): void {
        const { com, most } = this;
        const { level, goldCollect } = gun;
        this.gun = gun;
        this.canlevel = !whyNotRaiseGun(level, Number(goldCollect), most, DI.Ref);
        // No row for the following level means that the gun is at the end of the table. Every page
        // below checks this first.
        const next = DI.Ref.RefMgrpveWeapon.getRef('level', level + 1);
        com.tm('文本_等级').text = `LV.${level}`;
        com.tm('文本_伤害').text = StringUtil.format(
            FW.G_W('加特林伤害 {0}'),
            DI.Ref.RefMgrpveWeapon.getRef('level', level)!.hurt,
        );
        com.setSelectedPage('满级', next ? '否' : '是');
        // The hint about rank needs a further level to exist: at level 10 with a limit of 10 it
        // shows if there is a row for 11, and not otherwise.
        com.setSelectedPage('军衔提示', next && level >= most ? '是' : '否');
        // The sums are converted before they are compared: 500 earned against 800 needed gives
        // '否', and 800 against 800 gives '是'.
        com.setSelectedPage('足够', next && Number(goldCollect) >= Number(next.goldCollect) ? '是' : '否');
        // The first level is for nothing.
        com.setSelectedPage('条件', next && Number(next.goldCollect) > 0 ? '有' : '无');
        // At the last level there is no next damage, condition or progress to fill in.
        if (!next) return;
        const [cur, max] = [goldCollect, next.goldCollect].map((gold) => BigNum.shortNum(gold));
        com.tm('文本_下级伤害').text = String(next.hurt);
        com.tm('文本_条件').setVar('cur', cur!).setVar('max', max!).flushVars();
        const bar = com.tm('组件_进度条');
        bar.max = Number(next.goldCollect);
        bar.value = Number(goldCollect);
    }

    private async levelUp(): Promise<void> {
        const next = DI.Ref.RefMgrpveWeapon.getRef('level', this.curLv + 1);
        if (!this.gun || !next) return;
        // Rank is checked before money, since no sum helps beyond the limit.
        if (this.curLv >= this.most) {
            DI.CtrlMgr.CtrlMilitaryRank.showRankFor('maxPveWeaponLevel', next.level);
            return DI.showTip(FW.G_W('提升军衔可解锁机枪等级上限'));
        }
        // Passes on the gap: 800 needed and 500 earned make 300.
        if (!this.canlevel) return this.showWhereMoneyIs(Number(next.goldCollect) - Number(this.gun.goldCollect));
        const reply = await this.ask(RequestPveWeaponLevelUp);
        if (!reply) return;
        const { cmdPveWeaponInfo } = reply;
        // Hands the new state of the gun to whoever listens. This window doesn't redraw itself, as
        // it closes right after.
        DI.DIEvent.dispatchEvent(DIEventType.pveAutoAttackChange, cmdPveWeaponInfo);
        DI.showTip(StringUtil.format(FW.G_W('机枪成功升级到{0}级'), cmdPveWeaponInfo.level));
        this.unload();
    }

    private showWhereMoneyIs(missing: number): void {
        const { ModelChapterTask } = DI.ModelMgr;
        DI.showTip(FW.G_W('累计钞票收入不达标'));
        // Whoever has no city yet can't earn any.
        if (ModelChapterTask.is2Pve()) return;
        DI.CtrlMgr.CtrlMainCity.moneyInsufficient.load(missing);
        // The guide starts just when the current task is about the gun's level.
        if (ModelChapterTask.isAskedFor(enumCondition.gunLevel)) DI.CtrlMgr.CtrlGuide.excuteGuideByRefId(EARN_SECTION);
    }
}

export const PveGunLvUp = GameLayerProxy.of('PveGunLvUp', LayerPveGunLvUp);
