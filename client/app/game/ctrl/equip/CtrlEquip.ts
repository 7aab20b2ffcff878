/*
 * Creates the equipment windows and is the place where other code asks for them. It decides
 * whether the forge may be opened for an operation, leads the player to the forging building, and
 * adds the slot and suit panels to a host screen. completeRise is the one method that talks to the
 * server: it asks for the outcome of the running work, reads the piece from the cache and loads
 * the result window. Windows elsewhere call back into these methods instead of repeating the
 * checks.
 */
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { UIProxy } from '#framework/layer/UIProxy';
import type { CmdEquip } from '#protobuf/messages';
import type { EquipOperation } from '#app/game/model/equip/equipLists';
import { DI } from '#app/controller/DI';
import { RequestEquipQualityUpComplete } from '#app/generated/requestMsg/RequestEquipMsg';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { BagEquipInfo } from './LayerBagEquipInfo';
import { Equip } from './LayerEquip';
import { EquipHightRefine } from './LayerEquipHightRefine';
import { EquipInfo } from './LayerEquipInfo';
import { EquipList } from './LayerEquipList';
import { EquipResult } from './LayerEquipResult';
import { HeroEquipInfo, type SlotParams } from './PanelHeroEquipInfo';
import { SuitDesc } from './PanelSuitDesc';
import { ProxyEquipStrengthenSucess } from './LayerEquipStrengthenSucess';

/** Forging equipment, and making it better. */
export class CtrlEquip extends CtrlBehavior {
    static override readonly __cname = 'CtrlEquip';
    readonly equipList = this.createUI(EquipList);
    readonly equip = this.createUI(Equip);
    readonly equipResult = this.createUI(EquipResult);
    readonly equipHightRefine = this.createUI(EquipHightRefine);
    readonly equipStrengthenSucess = this.createUI(ProxyEquipStrengthenSucess);
    readonly equipInfo = this.createUI(EquipInfo);
    readonly bagEquipInfo = this.createUI(BagEquipInfo);
    /**
     * Keeps a second click from sending the completion request again while the first is still
     * waiting.
     */
    private isCompleting = false;

    /** Leads to the forge in the city, whose ring offers the rest. */
    async openLayerEquipList(): Promise<void> {
        const { CtrlAudio, CtrlLoading, CtrlMainCity } = DI.CtrlMgr;
        // When try2MainCity returns true, the music stops and a loading view covers the wait until
        // the city reports that it has been entered. Otherwise the building is selected straight
        // away.
        if (CtrlMainCity.try2MainCity()) {
            CtrlAudio.stopMusic();
            CtrlLoading.showLoadingView();
            CtrlLoading.autoUpdateLoadingView(30, 1, 96);
            await FW.Task.waitUntil(() => CtrlMainCity.isMainCityEnterFinish);
        }
        this.go2ForgingBuilding();
    }

    go2ForgingBuilding(): void {
        // Without the city's forging system the method ends before unLoadAll, so the windows that
        // are open stay open.
        const forge = DI.CtrlMgr.CtrlMainCity.mainCityEcs?.mainCityForgingBuildingSystem;
        if (!forge) return;
        UIMgr.instance.unLoadAll();
        const { value: buildingId } = DI.Ref.RefMgrgameConfig.getRef('key', 'forgingBuildingId');
        void forge.selectEventIdLister(forge.getForgingEntityId(buildingId));
    }

    /** What the stars of a piece add, whoever has it. */
    openLayerEquipInfo(equipId: number, itemId?: number): void {
        // Ids of 0 or below stand for no piece and open nothing.
        if (equipId > 0) this.equipInfo.load({ equipId, itemId });
    }

    openLayerBagEquipInfo(equipId: number): void {
        this.bagEquipInfo.load({ equipId });
    }

    /** Opens the forge for a piece of the player, or for none; or says why not. */
    openOperation(_optType: EquipOperation, equip?: CmdEquip): void {
        // A star rise is refused only while the running piece has quality 0, that is, during a
        // first forging. A running piece of quality 1 or more does not block it here.
        const running = DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
        if (_optType === 'strengthen' && !DI.CtrlMgr.CtrlMilitaryRank.strength) {
            DI.showTip(FW.G_W('军衔特权解锁强化'));
        } else if (_optType === 'starUp' && running?.quality === 0) {
            DI.showTip(FW.G_W('正在锻造中,不可升星!'));
        } else {
            // Without a piece the row is looked up by 0; if that finds none, both type and equipId
            // stay undefined and the forge uses its own defaults.
            const type = DI.Ref.RefMgrequip.getRef('resId', equip?.resId ?? 0)?.type;
            this.equip.load({ type, _optType, equipId: equip?.resId });
        }
    }

    /** The player's equipment for one place of a hero, over the hero's screen. */
    openSlot(slot: SlotParams, host: UIProxy): HeroEquipInfo {
        return host.addPanel(HeroEquipInfo, slot);
    }

    /** What a suit brings, of which somebody wears so many pieces. */
    showSuit({ sameType, num }: { sameType: number; num?: number }, host: UIProxy): void {
        host.addPanel(SuitDesc, { resId: sameType, worn: num });
    }

    /** Takes a piece from the forge, and shows how it went. */
    async completeRise(commonId: number): Promise<void> {
        if (this.isCompleting) return;
        this.isCompleting = true;
        const reply = await this.ask(RequestEquipQualityUpComplete, { commonId });
        // Released before the checks below, so a missing reply or record does not block the next
        // attempt.
        this.isCompleting = false;
        // Looked up after the wait, so that resId and quality come from the record as the cache
        // holds it by then.
        const equip = DI.CacheMgr.getCmdEquip(commonId);
        if (!reply || !equip) return;
        FW.playSound('equip');
        const { success, infactPower = '', tlCmdGoods } = reply;
        // Quality 1 after a success means the piece was just forged: quality 1 gives 锻造成功, quality
        // 3 gives 突破成功. A failure is 突破失败 whatever the quality.
        const success_ = equip.quality === 1 ? '锻造成功' : '突破成功';
        this.equipResult.load({ equipId: equip.resId, type: success ? success_ : '突破失败', tlCmdGoods });
        if (success) DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(infactPower);
    }
}
