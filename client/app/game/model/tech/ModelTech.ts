import { FW } from '#framework/FW';
import type { CmdTech } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestSystemSyncTime } from '#app/generated/requestMsg/RequestSystemMsg';
import {
    RequestBiochemistryResearchAsk,
    RequestBiochemistryResearchHelp,
    RequestTechInfo,
    RequestTechLevelUp,
    RequestTechLevelUpComplete,
    RequestTechSpeedUp,
    RequestTechUseDiamondSpeedUp,
} from '#app/generated/requestMsg/RequestTechMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { lackingTechs, levelOf, runningTech } from './techRules';
import { treeOf, type TechRow } from './techTree';

export interface TechInfo {
    name: string;
    level: number;
    maxlevel: number;
    /** When its research ends; 0 when none runs. */
    endTime: number;
}

/** Whether a technology can be researched now. */
export enum LevelUpType {
    /** Others have to be researched before. */
    locked = -1,
    now,
    /** One at a time. */
    busy,
    highest,
}

/** What has been researched, and the research that runs. */
export class ModelTech extends ModelBehavior {
    static override readonly __cname = 'ModelTech';

    readonly MAX_TYPE = 2;
    /** Whether research has brought rewards that wait. */
    canReceiveReward = false;
    /** The rows of each page. */
    private tree = new Map<number, TechRow[]>();

    get initTech(): boolean {
        return this.tree.size > 0;
    }

    initTechTree(): void {
        for (let type = 1; type <= this.MAX_TYPE; type++) this.tree.set(type, treeOf(type, DI.Ref));
    }

    override async askServer(): Promise<void> {
        await this.requestTechInfo();
    }

    override exit(): void {
        this.tree = new Map();
        this.canReceiveReward = false;
    }

    // ---- what is known

    getTlTechInfoByType(type: number): readonly TechRow[] {
        return this.tree.get(type) ?? [];
    }

    getTechInfo(resId: number): TechInfo {
        const { level = 0, levelUpEndTime: endTime = 0 } = DI.CacheMgr.getCmdTech(resId) ?? {};
        const name = DI.Ref.RefMgrtech.getRef('resId', resId)?.name ?? '';
        return { name, level, maxlevel: DI.Ref.RefMgrtechLevel.getTlRef('resId', resId)?.length ?? 0, endTime };
    }

    checkLevelUp(resId: number): { levelUpType: LevelUpType } {
        const next = levelOf(resId, this.getTechInfo(resId).level + 1, DI.Ref);
        if (!next) return { levelUpType: LevelUpType.highest };
        if (lackingTechs(next, DI.CacheMgr.getTlCmdTech()).length) return { levelUpType: LevelUpType.locked };
        return { levelUpType: this.getLevelingCmdTech() ? LevelUpType.busy : LevelUpType.now };
    }

    getLevelingCmdTech(): CmdTech | null {
        return runningTech(DI.CacheMgr.getTlCmdTech()) ?? null;
    }

    /** Seconds that a research has to go. */
    getConsumTimeByCmdTech({ levelUpEndTime = 0 }: CmdTech): number {
        return Math.max(levelUpEndTime - TimeUtil.now(), 0) / 1000;
    }

    /** Whether the player can ask others to help. */
    checkIsShowHelpBtn(): boolean {
        return this.getLevelingCmdTech()?.ask === 1;
    }

    updateCanReceiveReward(): void {
        this.canReceiveReward = DI.CacheMgr.getTlCmdTech().some(({ canTake }) => canTake);
    }

    // ---- requests

    async requestTechInfo(): Promise<void> {
        if (await this.ask(RequestTechInfo, {}, 'quietly')) this.updateCanReceiveReward();
    }

    /** With diamonds the research is over at once. */
    async requestTechLevelUp(resId: number, consumeDiamond = false): Promise<void> {
        if (this.getLevelingCmdTech()) {
            DI.showTip(FW.G_W('正在升级科技中，不能升级'));
            return;
        }
        this.log('serverTime:', (await this.ask(RequestSystemSyncTime))?.serverTime);
        const isBegun = await this.ask(RequestTechLevelUp, { resId, consumeDiamond });
        if (isBegun && consumeDiamond) await this.requestTechLevelUpComplete(resId);
    }

    async requestTechLevelUpComplete(resId: number): Promise<void> {
        await this.ask(RequestTechLevelUpComplete, { resId }, 'quietly');
    }

    async requestTechSpeedUp(resId: number, itemId: number, number: number): Promise<void> {
        await this.ask(RequestTechSpeedUp, { resId, itemId, number });
    }

    async requestTechUseDiamondSpeed(resId: number): Promise<void> {
        await this.ask(RequestTechUseDiamondSpeedUp, { resId });
    }

    /** Asks the others of the force to help with the research that runs. */
    async requestTechHelp(): Promise<void> {
        const running = this.getLevelingCmdTech();
        const isAsked = running && (await this.ask(RequestBiochemistryResearchAsk, { resId: running.resId }));
        if (isAsked) DI.showTip(FW.G_W('已向阵营成员求助'));
    }

    /** Hastens the research of all in the force who have asked for help. */
    async helpOthers(): Promise<void> {
        if (await this.ask(RequestBiochemistryResearchHelp)) DI.showTip(FW.G_W('已帮助阵营成员加快研究'));
    }
}
