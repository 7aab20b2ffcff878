import { FW } from '#framework/FW';
import type { BattleReport } from '#battle/battleParams';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { fitPlace, type LineUpHero, type LineUpRow, showDuel, showPlace } from './showLineUp';
import { whatDecided } from './whatDecided';

/** A fight of place against place; of pairs, the player's side comes first. */
export interface BoutsResult {
    /** By place, 1 where the player has won. */
    bouts: readonly { readonly status: number }[];
    /** Shares of the soldiers that are left. */
    left: readonly [number, number];
    /** By place. */
    heroes: readonly [readonly (LineUpHero | undefined)[], readonly (LineUpHero | undefined)[]];
    rival: string;
    /** What it has brought. */
    outcome: string;
}

const SIDES = ['左', '右'] as const;
/** The score above them leaves the places less height. */
const PLACE = 150;

/** How a fight of place against place went. Lies over the replay, and ends it. */
export abstract class LayerBoutsResult extends GameLayer.of('ui://竞技场/组件_竞技场_战果')<BattleReport> {
    static override readonly __cname: string = 'LayerBoutsResult';

    private result: BoutsResult | undefined;
    protected abstract readResult(): BoutsResult;

    override init(): void {
        const { com } = this;
        com.tm('list_left').init(this, (...row) => this.renderHero(0, ...row));
        com.tm('list_right').init(this, (...row) => this.renderHero(1, ...row));
        com.tm('按钮_确定').setClick(this.onClickOk, this);
        com.tm('com_pub.btn_close').setClick(this.onClickOk, this);
        this.updateView();
    }

    updateView(): void {
        const { com } = this;
        const { bouts, left, heroes, rival, outcome } = (this.result = this.readResult());
        const won = bouts.filter(({ status }) => status).length;
        const lost = bouts.length - won;
        com.setSelectedPage('状态', won === lost ? '平' : won > lost ? '胜' : '败');
        com.tm('文本_名字').text = DI.CacheMgr.getCmdRole()!.name;
        com.tm('文本_敌方名字').text = rival;
        com.tm('文本_排名').text = outcome;
        SIDES.forEach((side, i) => {
            com.tm(`文本_分数${side}`).text = String([won, lost][i]);
            const num = (100 * left[i]!).toFixed(2);
            com.tm(`文本_剩余兵力${side}`).setVar('num', num).flushVars();
            Object.assign(com.tm(`文本_进度条${side}`), { max: 1, value: left[i] });
            com.tm(`文本_进度条${side}`).title = '';
        });
        // Also the places where nobody stood.
        com.tm('list_left').update(bouts.map((_, i) => heroes[0][i]));
        com.tm('list_right').update(bouts.map((_, i) => heroes[1][i]));
    }

    /** Who has won is marked on his place, with the reason. */
    private renderHero(side: 0 | 1, index: number, item: LineUpRow, hero: LineUpHero | undefined): void {
        const { bouts, heroes } = this.result!;
        const hasWon = !!bouts[index]!.status === !side;
        fitPlace(this.com.tm(side ? 'list_right' : 'list_left'), item, PLACE);
        showPlace(item, hero, FW.G_W('无人上阵'), hasWon);
        showDuel(item, side, hero, heroes[side ? 0 : 1][index]);
        item.tm('文本_胜因').text = hasWon ? this.reasonOf(side, heroes[0][index], heroes[1][index]) : '';
    }

    private reasonOf(side: 0 | 1, own: LineUpHero | undefined, theirs: LineUpHero | undefined): string {
        const wrap = this.proxy.initParams.battle.find(
            ({ cmdBattleBatch }) => cmdBattleBatch?.tlCmdBattleForce[0]?.tlCmdBattleHero[0]?.heroResId === own?.resId,
        );
        if (!wrap || !own || !theirs) return '';
        const lead = Number(own.infactPower) / Number(theirs.infactPower);
        return whatDecided(wrap, side, side ? 1 / lead : lead);
    }

    onClickOk(): void {
        const { battleECS } = this.proxy.initParams;
        if (battleECS.isValid) battleECS.closeBattle();
        this.unload();
    }
}
