import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdDuplicateRoleBattle } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestDuplicateSectionReward, RequestDuplicateWatch } from '#app/generated/requestMsg/RequestDuplicateMsg';
import { PLACES, RewardStatus } from '#app/game/model/duplicate/relicRules';
import type { ViewHeroItem } from '#app/game/fguiExtend/heroes/ViewHeroItem';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { CtrlHeroRelic } from './CtrlHeroRelic';

type Enemy = RefRows['duplicateArmy'];

/** A stage of the relics: who waits there, what each star brings, and how others have fared. */
export class LayerHeroRelicStage extends GameLayer.of('ui://英雄遗迹/组件_英雄遗迹_详情')<number> {
    static override readonly __cname = 'LayerHeroRelicStage';
    private ctrl!: CtrlHeroRelic;
    /** The number of stars whose reward is shown. */
    private page = 1;

    override async initAsync(): Promise<void> {
        this.ctrl = await DI.CtrlMgr.getCtrlCtrlHeroRelic();
    }

    override init(stage: number): void {
        const { com } = this;
        const { levelName, iconId, heroId, armyId } = DI.Ref.RefMgrduplicateSection.getRef('resId', stage)!;
        com.tm('com_pub_layer').title = StringUtil.format(FW.G_W('第{0}关'), stage);
        com.tm('icon').url = ResourceMgr.handlePath(iconId);
        com.tm('文本_名字').text = levelName;
        com.tm('文本_故事').text = DI.Ref.RefMgrhero.getRef('resId', heroId)!.desc ?? '';
        com.tm('list_enemy').initVirtualList(this, this.renderEnemy);
        com.tm('list_enemy').update(armyId.map((id) => DI.Ref.RefMgrduplicateArmy.getRef('id', id)!));
        com.tm('list_battle').initVirtualList(this, this.renderBattle);
        com.tm('btn_left').setClick(() => this.turnTo(this.page - 1), this);
        com.tm('btn_right').setClick(() => this.turnTo(this.page + 1), this);
        com.tm('btn_get').setClick(this.onClickGet, this);
        com.tm('btn_fight').setClick(() => this.ctrl.heroRelicSelectHero.load(stage), this);
        // The first reward that waits, else the next one to win.
        const rewards = this.stage?.tlCmdRewardState ?? [];
        const waiting = rewards.find(({ status }) => status === RewardStatus.waits);
        this.page = (waiting ?? rewards.find(({ status }) => status === RewardStatus.no))?.resId ?? 1;
        this.updateView();
        void this.ctrl.fetch();
    }

    private get stage() {
        return this.ctrl.stageOf(this.proxy.initParams);
    }

    updateView(): void {
        const battles = this.stage?.tlCmdDuplicateRoleBattle ?? [];
        this.com.setSelectedPage('战报', battles.length ? '有' : '无');
        this.com.tm('list_battle').update(battles);
        this.updateReward();
    }

    private updateReward(): void {
        const { com, page } = this;
        const row = DI.Ref.RefMgrduplicateSection.getRef('resId', this.proxy.initParams)!;
        com.tm('文本_描述').text = StringUtil.format(FW.G_W('{0}星奖励预览'), page);
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), row[`starReward${page}` as 'starReward1']);
        const isTaken = this.statusOf(page) === RewardStatus.taken;
        com.tm('btn_get').title = isTaken ? FW.G_W('已领取') : FW.G_W('领取');
        com.setSelectedPage('可领取', this.canGet() ? '是' : '否');
        com.tm('btn_left').visible = page > 1;
        com.tm('btn_right').visible = page < PLACES;
    }

    private statusOf(star: number): RewardStatus {
        return this.stage?.tlCmdRewardState.find(({ resId }) => resId === star)?.status ?? RewardStatus.no;
    }

    canGet(): boolean {
        return this.statusOf(this.page) === RewardStatus.waits;
    }

    private turnTo(page: number): void {
        this.page = page;
        this.updateReward();
    }

    private async onClickGet(): Promise<void> {
        if (!this.canGet()) {
            const isTaken = this.statusOf(this.page) === RewardStatus.taken;
            return DI.showTip(isTaken ? FW.G_W('奖励已领取') : FW.G_W('星数不足'));
        }
        const reply = await this.ask(RequestDuplicateSectionReward, {
            chapter: this.proxy.initParams,
            star: this.page,
        });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        await this.ctrl.fetch();
    }

    private renderEnemy(_: number, item: ViewHeroItem, { heroResId, heroGrade }: Enemy): void {
        item.updateByRefId(heroResId, undefined, undefined, heroGrade);
    }

    private renderBattle(
        _: number,
        item: Com<'ui://英雄遗迹/组件_英雄遗迹_战报'>,
        { name, avatar, battleId }: CmdDuplicateRoleBattle,
    ): void {
        item.tm('com_item_player').updateHead(avatar);
        item.tm('文本_名称').text = name;
        item.tm('btn_watch').setClick(() => void this.watch(battleId), this);
    }

    private async watch(battleId: string): Promise<void> {
        const reply = await this.ask(RequestDuplicateWatch, { chapter: this.proxy.initParams, battleId });
        if (!reply) return;
        const battle = await DI.CtrlMgr.getCtrlBattle();
        battle.showBattle(enumBattleType.duplicate, reply.tlCmdBattleWrap);
    }
}

export const HeroRelicStage = GameLayerProxy.of('HeroRelicStage', LayerHeroRelicStage);
