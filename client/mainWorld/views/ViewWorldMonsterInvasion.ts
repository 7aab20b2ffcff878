import { DI } from '#app/controller/DI';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import { seenSuit } from '#app/game/model/equip/equipRules';
import { RewardStatus } from '#app/game/model/monsterInvasion/monsterRules';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdHero, CmdMarch } from '#protobuf/messages';
import { WorldMarch } from '../march/WorldMarch';
import { ViewWorldCitySign } from './ViewWorldCitySign';
import { onTap } from './ViewWorldIObjtem';

/** On the screen, whatever the map's zoom; the marker stands to the right of what else waits over the city. */
const [SIZE, RIGHT] = [1.05, 100];
/** The beast for each step of its row's `scale`, and from it to those who fight it. */
const [FIGURE, APART] = [0.45, 110];

/** A beast in a city: its marker leads to the fight or to the reward, and the player's heroes are seen fighting it. */
export class ViewWorldMonsterInvasion extends ViewWorldCitySign {
    static override readonly __cname = 'ViewWorldMonsterInvasion';

    private head: Com<'ui://世界/组件_世界_异兽'> | undefined;
    private beast: SoldierAni | undefined;
    private monsterId = 0;
    private march: WorldMarch | undefined;

    override load(parent: Com, cityCom: Com): void {
        for (const name of [
            'CmdMonsterChangeBroMsg',
            'CmdWorldClearMonsterRspMsg',
            'CmdWorldMonsterRewardRspMsg',
        ] as const)
            DI.Net.addEvent(name, this, this.onChange);
        this.stand(parent, cityCom, 'headCom');
    }

    /** The model has heard it by the next frame. */
    private onChange(): void {
        this.timeLeft = 0;
    }

    protected override look(): void {
        const { ModelMainWorldCity, ModelMonsterInvasion } = DI.ModelMgr;
        const info = ModelMonsterInvasion.getCityMonsterInvasionInfo(this.id);
        if (!info || info.rewardStatus === RewardStatus.taken || ModelMainWorldCity.getIsGuideWorld()) {
            return this.clear();
        }
        if (info.monsterId !== this.monsterId) this.clear();
        this.monsterId = info.monsterId;
        const isReady = info.rewardStatus === RewardStatus.ready;
        this.head ??= this.addHeadCom();
        this.head.setSelectedPage('状态', isReady ? '领奖' : info.isBattle ? '战斗' : '入侵');
        this.head.tm('text_number').text = isReady ? '' : String(ModelMonsterInvasion.getArmies(info).number);
        if (isReady) this.removeBeast();
        else this.beast ??= this.addBeast();
        if (info.isBattle) this.beast?.playAttack(true);
        else this.beast?.playIdle();
        if (info.isBattle && ModelMonsterInvasion.gettlMarchHeroId(this.id)) this.march ??= this.createMarch();
        else this.removeMarch();
    }

    private addHeadCom(): Com<'ui://世界/组件_世界_异兽'> {
        const head = FW.FairyMgr.createCom('ui://世界/组件_世界_异兽', 'pool')!;
        head.setPivot(0.5, 0.5, true).toParent(this.getComParent(this.parent, 'monsterBox', 1));
        onTap(head.tm('btn_ok'), this, this.onClickHead);
        this.place(head);
        return head;
    }

    private onClickHead(): void {
        const { ModelMonsterInvasion } = DI.ModelMgr;
        const isReady = ModelMonsterInvasion.getCityMonsterInvasionInfo(this.id)?.rewardStatus === RewardStatus.ready;
        if (isReady) void ModelMonsterInvasion.requestWorldMonsterReward(this.id);
        else void DI.CtrlMgr.getCtrlMainWorld((world) => world.monsterInvasion.load(this.id));
    }

    /** Where beasts stand, by the city's kind. */
    private get lair(): { x: number; y: number } {
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', this.id)!;
        const [x, y] = DI.Ref.RefMgrcityType.getRef('type', cityType)!.monsterPos;
        return { x: this.x + x!, y: this.y + y! };
    }

    private addBeast(): SoldierAni {
        const { npcList_season_1: armies, scale } = DI.Ref.RefMgrmonsterInvasion.getRef('id', this.monsterId)!;
        const { heroResId } = DI.Ref.RefMgrarmy.getRef('id', armies[0]!)!;
        const beast = SoldierAni.createHero(heroResId, true);
        beast.container.touchable = false;
        const { x, y } = this.lair;
        beast.container
            .setScale(FIGURE * scale)
            .setPosition(x, y)
            .toParent(this.parent);
        return beast;
    }

    /** The player's heroes there, as they would be seen on a road. */
    private createMarch(): WorldMarch {
        const { id: roleId, force: forceId, name: playerName } = DI.CacheMgr.getCmdRole()!;
        const ids = DI.ModelMgr.ModelMonsterInvasion.gettlMarchHeroId(this.id) ?? [];
        const heroes = ids.map((id) => DI.CacheMgr.getCmdHero(id));
        const equips = DI.CacheMgr.getTlCmdEquip();
        const dressed = heroes.find((hero): hero is CmdHero => {
            return !!hero && !!DI.ModelMgr.ModelEquip.checkHeroSuitEquipInfo(hero);
        });
        const titleId = (dressed ?? heroes.at(-1))?.titleId ?? 0;
        const look = { roleId, forceId, playerName, titleId, ...(dressed && seenSuit(dressed, equips, DI.Ref)) };
        const march = new WorldMarch(look as CmdMarch, this.parent);
        const { x, y } = this.lair;
        march.place({ x: x - APART, y: y + APART / 2 }, { x, y }, ids[0] ?? 0);
        return march;
    }

    /** For whoever points at it. */
    guide_headCom(): Com | null {
        return this.head?.tm('btn_ok') ?? null;
    }

    private place(head: Com): void {
        head.setScale(SIZE / this.zoom).setPosition(this.anchor.x + RIGHT / this.zoom, this.anchor.y);
    }
    override mapScale(scale: number): void {
        super.mapScale(scale);
        if (this.head) this.place(this.head);
    }

    private removeBeast(): void {
        this.beast?.destroy();
        this.beast = undefined;
    }
    private removeMarch(): void {
        this.march?.destroy();
        this.march = undefined;
    }
    private clear(): void {
        this.head?.tm('btn_ok').removeOn('touchBegin');
        FW.FairyMgr.deleteObject(this.head);
        this.head = undefined;
        this.removeBeast();
        this.removeMarch();
    }

    override destroy(): void {
        this.clear();
        super.destroy();
    }
}
