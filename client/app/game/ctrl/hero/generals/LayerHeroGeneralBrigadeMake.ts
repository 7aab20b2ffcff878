/*
 * Lets the player pick a second general for the front or the rear of a hero's soldiers.
 * screenHeroList gathers the candidates and selects the first; a tap on a row moves the selection
 * and redraws the rows. appoint then sends the selected hero, unless he already holds the place or
 * is in a team, and closes the dialog after a reply.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestHeroSecondAppoint } from '#app/generated/requestMsg/RequestHeroMsg';
import { adjutantOf, candidatesFor } from '#app/game/model/hero/secondGeneralRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

export interface GeneralBrigadeMakeParams {
    /** Whom he will serve. */
    heroId: number;
    /** 1: in front, 2: behind. */
    soldierType: number;
    /** Who is there now; 0: nobody. */
    makeResId: number;
}

/** Who could lead a part of a hero's soldiers: those who are free first, those in teams last. */
export class LayerHeroGeneralBrigadeMake extends GameLayer.of(
    'ui://英雄新/组件_英雄副将_任命',
)<GeneralBrigadeMakeParams> {
    static override readonly __cname = 'LayerHeroGeneralBrigadeMake';
    private params!: GeneralBrigadeMakeParams;
    /**
     * The record itself, not an id: drawHero marks the row whose record is this very object.
     */
    private _selectData: CmdHero | undefined;

    override init(params: GeneralBrigadeMakeParams): void {
        const { com } = this;
        this.params = params;
        this.setTitle(FW.G_W(params.soldierType === 1 ? '任命前军副将' : '任命后军副将'));
        com.tm('list').initVirtualList(this, this.drawHero, (_: number, __: Com, hero: CmdHero) => {
            this._selectData = hero;
            com.tm('list').updateShowItem();
        });
        com.tm('按钮_任命').setClick(this.appoint, this);
        this.screenHeroList();
        com.toCenter();
    }

    screenHeroList(): void {
        const { com } = this;
        const { heroId, soldierType, makeResId } = this.params;
        const { ModelHero } = DI.ModelMgr;
        // The rules count places from 0 while the parameters count from 1, so a soldierType of 2
        // becomes place 1.
        const heroes = candidatesFor(
            { heroId, place: soldierType - 1, current: makeResId },
            ModelHero.getTlcmdHeroAfterSort(),
            (id) => ModelHero.checkIsHeroInTeam(id),
            DI.Ref,
        );
        // Set before the list is updated, because drawing the rows reads it. With no candidates it
        // is undefined, the button is grayed and appoint returns at once.
        this._selectData = heroes[0];
        com.setSelectedPage('符合条件', heroes.length ? '是' : '否');
        com.tm('按钮_任命').grayed = !heroes.length;
        com.tm('list').update(heroes);
    }

    private drawHero(_: number, item: Com<'ui://英雄新/组件_英雄副将_任命_行'>, hero: CmdHero): void {
        const { resId, mainHeroId = 0 } = hero;
        const place = this.params.soldierType - 1;
        const isInTeam = DI.ModelMgr.ModelHero.checkIsHeroInTeam(resId);
        const master = mainHeroId ? DI.Ref.getRefNameById(mainHeroId) + FW.G_W('的副将') : FW.G_W('空闲');
        // The team outranks the post: a hero who serves somebody and is also in a team is shown as
        // being in the team.
        item.setSelectedPage('选中', hero === this._selectData ? '是' : '否');
        item.setSelectedPage('状态', isInTeam ? '编队' : mainHeroId ? '任职' : '空闲');
        item.tm('com_hero').updateByCmdX(hero);
        item.tm('text_name').text = DI.Ref.getRefNameById(resId);
        item.tm('text_state').text = isInTeam ? FW.G_W('已在编队中') : master;
        // Bonus and skills depend on the place, so the same hero can be worth something different
        // in front and behind.
        const { bonus, skills } = adjutantOf(hero, place, DI.Ref);
        const value = DI.Ref.RefMgrattribute.getAttributeValueStr(bonus.attribute, bonus.value);
        item.tm('text_bonus').text = `${FW.G_W(place ? '后军伤害' : '前军伤害')}+${value}`;
        // The first skill belongs to the active icon, the second to the passive one. Visibility is
        // set both ways since rows are reused, and a missing skill hides its icon.
        (['skill_active', 'skill_passive'] as const).forEach((name, i) => {
            const skillId = skills[i];
            item.tm(name).visible = !!skillId;
            if (skillId) item.tm(name).updateByRefId(skillId);
        });
    }

    private async appoint(): Promise<void> {
        const { _selectData: second, params } = this;
        if (!second) return;
        // Choosing the one who is already there changes nothing, so the dialog closes without a
        // request. This comes before the team check, so he closes it even if he is in a team.
        if (second.resId === params.makeResId) return this.unload();
        // The dialog stays open after this tip, and the player can choose someone else.
        if (DI.ModelMgr.ModelHero.checkIsHeroInTeam(second.resId)) return DI.showTip(FW.G_W('英雄已经在队伍中'));
        const { heroId, soldierType: type } = params;
        // The request takes the type as 1 or 2, as it came in, not the place counted from 0.
        const reply = await this.ask(RequestHeroSecondAppoint, { heroId, secondHeroId: second.resId, type });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
        // The main hero screen may be closed, in which case there is nothing to refresh.
        DI.CtrlMgr.CtrlHero.heroMain.ui?.updateGeneralState();
        this.unload();
    }
}

export const ProxyHeroGeneralBrigadeMake = GameLayerProxy.of(
    'ProxyHeroGeneralBrigadeMake',
    LayerHeroGeneralBrigadeMake,
);
