import type { CmdGoods, CmdHero, CmdPveHeroInfo, CmdPveWeaponInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import {
    RequestPveFromationDown,
    RequestPveFromationUp,
    RequestPveOpenAutoAttack,
    RequestPveProduceCollect,
    RequestPveProduceInfo,
    RequestPveWeaponInfo,
} from '#app/generated/requestMsg/RequestPveBattleMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { hasEarned } from './lineRules';

/** The defence line: its team, its gun and what it has earned. A failed request answers nothing. */
export class ModelPve extends ModelBehavior {
    static override readonly __cname = 'ModelPve';

    private lastTakeTime: number | undefined;
    private tlCmdGoods: readonly CmdGoods[] = [];
    private sectionId = 0;

    override async askServer(): Promise<void> {
        await this.requestPveProduceInfo('quietly');
    }

    override exit(): void {
        this.lastTakeTime = undefined;
        this.tlCmdGoods = [];
        this.sectionId = 0;
    }

    // ---- what it earns

    /** When its income was last collected; nothing before the server has told. */
    get lastTakeTime_PveHangReward(): number | undefined {
        return this.lastTakeTime;
    }
    get tlCmdGoods_PveHangReward(): readonly CmdGoods[] {
        return this.tlCmdGoods;
    }
    get sectionId_PveHangReward(): number {
        return this.sectionId;
    }

    /** Whether enough of it waits for the main screen to remind of it. */
    get isPushReceiveBtn(): boolean {
        return this.lastTakeTime !== undefined && hasEarned(this.lastTakeTime, TimeUtil.now());
    }

    async requestPveProduceInfo(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestPveProduceInfo, {}, how);
        if (reply)
            ({ lastTakeTime: this.lastTakeTime, tlCmdGoods: this.tlCmdGoods, sectionId: this.sectionId } = reply);
        return !!reply;
    }

    /** Takes all that has been earned; null when it can't be had. */
    async requestPveProduceCollect(): Promise<readonly CmdGoods[] | null> {
        const reply = await this.ask(RequestPveProduceCollect);
        if (reply) await this.requestPveProduceInfo('quietly');
        return reply && reply.tlCmdGoods;
    }

    // ---- the team: five places, some of them empty

    async getPveHeroInfo(): Promise<readonly CmdPveHeroInfo[]> {
        return (await this.ask(RequestPveWeaponInfo))?.tlCmdPveHeroInfo ?? [];
    }

    async reqPveFromationUp(order: number, heroResId: number): Promise<readonly CmdPveHeroInfo[]> {
        return this.announce(await this.ask(RequestPveFromationUp, { order, heroResId }));
    }
    async reqPveFromationDown(order: number): Promise<readonly CmdPveHeroInfo[]> {
        return this.announce(await this.ask(RequestPveFromationDown, { order }));
    }

    private announce(reply: { tlCmdPveHeroInfo: CmdPveHeroInfo[] } | null): readonly CmdPveHeroInfo[] {
        if (!reply) return [];
        DI.DIEvent.dispatchEvent(DIEventType.pveFormationChange, reply.tlCmdPveHeroInfo);
        return reply.tlCmdPveHeroInfo;
    }

    /** The last hero stays. */
    async checkCanHeroDown(): Promise<boolean> {
        return (await this.getPveHeroInfo()).filter(({ heroResId }) => heroResId > 0).length > 1;
    }

    /** The player's heroes who aren't in the team, the best first. One may march at the same time. */
    async getCanUpTlCmdHero(how?: 'quietly'): Promise<readonly CmdHero[] | null> {
        const team = await this.ask(RequestPveWeaponInfo, {}, how);
        const placed = new Set(team?.tlCmdPveHeroInfo.map(({ heroResId }) => heroResId));
        return team && DI.ModelMgr.ModelHero.getTlCmdHeroByType().filter(({ resId }) => !placed.has(resId));
    }

    // ---- the gun

    async getPveWeapenInfo(how?: 'quietly'): Promise<CmdPveWeaponInfo | undefined> {
        return (await this.ask(RequestPveWeaponInfo, {}, how))?.cmdPveWeaponInfo;
    }

    /** Lets the gun fire by itself for a while. */
    async requestPveOpenAutoAttack(resId: number): Promise<CmdPveWeaponInfo | undefined> {
        const reply = await this.ask(RequestPveOpenAutoAttack, { resId });
        if (reply) DI.DIEvent.dispatchEvent(DIEventType.pveAutoAttackChange, reply.cmdPveWeaponInfo);
        return reply?.cmdPveWeaponInfo;
    }
}
