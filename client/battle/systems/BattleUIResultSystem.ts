import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { UIProxyMgr } from '#framework/layer/UIProxyMgr';
import { StringUtil } from '#framework/utils/StringUtil';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { BattleECSSystemBase } from '#app/game/battle/BattleECSSystemBase';
import { BattleLayerOrder } from '#app/game/battle/BattleLayerOrder';
import { portraitOf } from '#app/game/battle/SkillCalls';
import type { View } from '#app/game/battle/formation';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { fullScreenPicture } from '#app/utils/fullScreenPicture';
import type { CmdGoods } from '#protobuf/messages';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import type { BattleECS } from '../BattleECS';
import { BattleUIChat } from '../LayerBattleUIChat';
import { heroesOnPicture } from '../outcome';

/** Dawn at the taken gate. */
export const VICTORY = '战果_胜利.png';

/** Between what stands on such a screen. */
export const GAP = 20;
/** On lower screens all stands closer together. */
const LOW = 1450;
/** Those who have fallen before the victory stand in the shade. */
const BEATEN = 0x8c8ca0;
/** The result of a battle doesn't wait longer for its pictures. */
const PATIENCE = 1500;

/** A screen that tells how the battle has ended. It closes the replay, unless somebody else has more to tell. */
export abstract class BattleUIResultSystem extends BattleECSSystemBase<BattleECS> {
    static override readonly __cname: string = 'BattleUIResultSystem';

    protected abstract readonly url: string;
    /** The place that it shows. */
    protected readonly picture: string | undefined;
    /** There as soon as the battle has ended. */
    protected com: Com | undefined;
    private view: View | undefined;

    /** Loads its pictures: before a battle has ended nobody needs them. */
    async loadPictures(): Promise<void> {
        if (!this.picture) return;
        const heroes = heroesOnPicture(this.battleECS.battleData).map(({ heroResId }) => portraitOf(heroResId));
        await Promise.all([fullScreenPicture(this.picture), ...heroes].map((file) => ResourceMgr.load(file)));
    }

    async showUI(): Promise<void> {
        await Promise.race([this.loadPictures(), FW.Task.delay(PATIENCE)]);
        this.com = await this.createCom(this.url, BattleLayerOrder.result, true);
        const { com } = this;
        if (!com) return;
        com.tm('按钮_关闭').setClick(this.onClose, this);
        UIProxyMgr.instance.getUIProxy(BattleUIChat)!.unload();
        this.init();
        this.update();
        com.tmt('t0').play(() => this.coverField());
        // What goes on as long as the screen is up.
        com.getTransition('t1')?.play(undefined, -1);
        com.tmone<Com | undefined>('com_heroes')?.tmt('t0').play();
    }

    /** Nobody sees it any more: a phone has less to draw. */
    private coverField(): void {
        this.battleECS.rootCom.visible = !this.picture;
    }

    /** Fills what stays as it is. */
    protected init(): void {
        const { battleECS } = this;
        const com = this.com as Com<'ui://战斗/战斗胜利'>;
        com.tm('文本_战况').text = battleECS.countsWins ? this.score : this.cityInWords;
        if (this.picture) this.drawHeroes(com.tm('com_heroes'));
    }

    private drawHeroes(group: Com<'ui://战斗/组件_战果_胜者'>): void {
        const { battleData } = this.battleECS;
        const heroes = heroesOnPicture(battleData);
        group.setSelectedPage('人数', String(heroes.length) as '0');
        for (const [i, hero] of heroes.entries()) {
            const { life, initLife, isBeaten } = battleData.getStateOf(hero);
            const portrait = group.tm(`hero_${i + 1}` as 'hero_1');
            const card = group.tm(`card_${i + 1}` as 'card_1');
            portrait.url = portraitOf(hero.heroResId);
            if (isBeaten && battleData.isShowWin()) portrait.color = BEATEN;
            card.tm('文本_名字').text = DI.Ref.getRefNameById(hero.heroResId);
            card.tm('组件_进度条').max = initLife || 1;
            card.tm('组件_进度条').value = life;
        }
    }

    /** The phone was turned: another picture, and other places. */
    override update(): void {
        const { view } = this.battleECS;
        if (!this.com || this.view === view) return;
        this.view = view;
        const isLow = !view.isSideways && Stage.current.height < LOW;
        const com = this.com as Com<'ui://战斗/战斗胜利'>;
        com.setSelectedPage('屏幕', isLow ? '矮' : '高');
        if (this.picture) com.tm('picture').url = ResourceMgr.handlePath(fullScreenPicture(this.picture));
        this.updateView();
    }

    /** The pairs that each side has won. */
    private get score(): string {
        const { tmBattleForce } = this.battleECS.battleData;
        return [BattleFightType.atk, BattleFightType.def]
            .map((side) => tmBattleForce.get(side)?.armyNum ?? 0)
            .join(' : ');
    }

    /** It was fought for a city. */
    protected get isForCity(): boolean {
        const { cityResId, battleTargetType } = this.battleECS;
        return !!cityResId && battleTargetType === enumBattleType.city;
    }

    /** What the result means for the city that was fought for. */
    private get cityInWords(): string {
        const { cityResId, battleData } = this.battleECS;
        const winner = battleData.battleWinFightType;
        if (!this.isForCity || winner === undefined) return '';
        const isTaken = winner === BattleFightType.atk;
        const [own, others] = isTaken ? ['攻下了{0}', '{0}失守了'] : ['守住了{0}', '没能攻下{0}'];
        const { name } = DI.Ref.RefMgrcity.getRef('id', cityResId!)!;
        return StringUtil.format(FW.G_W(battleData.isShowWin() ? own : others), name);
    }

    protected get goods(): readonly CmdGoods[] {
        return this.battleECS.battleData.tlCmdGoods;
    }

    protected updateView(): void {
        const list = this.com?.tmone<List | undefined>('list');
        if (!list) return;
        list.init(this, (_: number, row: ViewGoods, { id, number }: CmdGoods) => row.updateByRefId(id, number));
        list.update(this.goods);
        // A few stand in the middle.
        const column = this.com!.tm('按钮_关闭');
        list.x = column.x + (column.width - Math.min(list.width, list.contentWidth)) / 2;
    }

    /** Closes the gap that a short list leaves above the button. */
    protected putButtonBelow(list: List, rows: number): void {
        this.com!.tm('按钮_关闭').y = list.y + (rows ? list.height + GAP : 0);
    }

    /** What leads to whatever was missing. */
    get remedy(): Com | undefined {
        return undefined;
    }
    /** Its button, as long as it is up. */
    get wayOut(): Com | undefined {
        return this.com?.tm('按钮_关闭');
    }

    onClose(): void {
        void DI.CtrlMgr.getCtrlBattle((ctrl) => ctrl.goOn());
    }
}
