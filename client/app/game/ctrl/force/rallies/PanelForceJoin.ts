/*
 * Lets the player mark heroes and send them to a rally together. chosen holds those marked but not
 * yet sent, while params holds the rally as last reported by askServer or by CmdBanditBroMsg. A
 * tap goes through onClickHero, which refuses with a tip or changes chosen and redraws. setOut
 * sends the whole choice in one request and closes the panel once that succeeds.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdBanditBroMsg, CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestBanditJoin, RequestBanditTeam } from '#app/generated/requestMsg/RequestBanditMsg';
import { byPower } from '#app/game/model/hero/heroRules';
import { bossOf } from '#app/game/model/main/rallyRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { ownHeroes, type RallyParams } from './ownHeroes';

/** The player chooses heroes for a rally. */
export class PanelForceJoin extends GamePanel.of('ui://阵营/组件_阵营_加入集结')<RallyParams> {
    static override readonly __cname = 'PanelForceJoin';
    private params!: RallyParams;
    /**
     * Keyed by resId. It is left alone when the rally changes, so the choice can go to the next
     * one of the level.
     */
    private readonly chosen = new Set<number>();

    override init(params: RallyParams): void {
        const { com } = this;
        this.params = params;
        const { value: max } = DI.Ref.RefMgrbanditConfig.getRef('key', 'maxPlayerNum');
        com.tm('text_hint').setVar('max', max).setVar('power', this.minPower).flushVars();
        com.tm('list_player').initVirtualList(this, this.renderListItem, this.onClickHero);
        com.tm('btn_sure').setClick(this.setOut, this);
        DI.Net.addEvent('CmdBanditBroMsg', this, this.onBanditChanged);
        this.updateView();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const { level } = this.params.cmdBandit;
        const reply = await this.ask(RequestBanditTeam, { level }, how);
        // Takes the same way as a broadcast, so the rally is replaced in one place only.
        if (reply) this.onBanditChanged({ tlCmdBandit: [reply.cmdBandit] });
        return !!reply;
    }

    private get minPower(): number {
        // The rally's level must have a boss in the tables; the assertion relies on that.
        return bossOf(this.params.cmdBandit.level, DI.Ref)!.minPower;
    }

    /** When the rally has set out, the next one of its level takes its place. */
    private onBanditChanged({ tlCmdBandit }: CmdBanditBroMsg): void {
        const now = tlCmdBandit.find(({ level }) => level === this.params.cmdBandit.level);
        // Stored even when the rally has set out. Its state then makes setOut refuse until a
        // message brings the next one.
        if (now) this.params = { ...this.params, cmdBandit: now };
        this.updateView();
    }

    private updateView(): void {
        const { com } = this;
        // Sorted into a new array, so the order in the cache is not touched.
        const heroes = DI.CacheMgr.getTlCmdHero().toSorted(byPower);
        com.setSelectedPage('宝箱', this.params.hasRoom() ? '有空位' : '已满');
        com.setSelectedPage('列表', heroes.length ? '有' : '无');
        com.tm('list_player').update(heroes);
    }

    /** Nothing when he can go. */
    private whyNot({ resId, infactPower }: CmdHero): string {
        const { cmdBandit, rallies } = this.params;
        // The rally of this level is left out, because heroes already there are found by
        // checkLockHero and get a tip of their own. For a rally of level 3, only the player's
        // heroes in rallies of other levels count.
        const others = [...rallies.values()].filter(({ level }) => level !== cmdBandit.level).flatMap(ownHeroes);
        if (others.some((one) => one.resId === resId)) return FW.G_W('在其他部队中');
        return BigNum.isGreaterThan(infactPower, this.minPower) ? '' : FW.G_W('战力太低,无法集结!');
    }

    /**
     * Tells whether the server already has the hero in this rally, unlike chosen, which is known
     * only here.
     */
    private checkLockHero(heroId: number): boolean {
        return ownHeroes(this.params.cmdBandit).some(({ resId }) => resId === heroId);
    }

    private renderListItem(_: number, row: Com<'ui://阵营/组件_阵营_加入集结_行'>, hero: CmdHero): void {
        row.tm('com_item_hero').updateByCmdX(hero);
        row.tm('text_name').text = DI.Ref.getRefNameById(hero.resId);
        row.tm('text_level').text = `Lv.${hero.level}`;
        row.tm('text_fight_power').setVar('value', BigNum.shortNum(hero.infactPower)).flushVars();
        const reason = this.whyNot(hero);
        row.setSelectedPage('集结', reason ? '不可' : '可');
        row.tm('文本_不可集结_原因').text = reason;
        // Heroes already in the rally and those just chosen look the same; only the latter can be
        // unmarked by a tap.
        row.setSelectedPage('选中', this.checkLockHero(hero.resId) || this.chosen.has(hero.resId) ? '是' : '否');
    }

    private onClickHero(_: number, _row: Com, hero: CmdHero): void {
        // Asked again at the tap, since the row keeps no reason and the rally can have changed
        // since it was drawn.
        const reason = this.whyNot(hero);
        if (reason) return DI.showTip(reason);
        if (this.checkLockHero(hero.resId)) return DI.showTip(FW.G_W('英雄已经在队伍中'));
        const { value: most } = DI.Ref.RefMgrbanditConfig.getRef('key', 'maxPlayerNum');
        // delete returns true when the hero was chosen, so a second tap unmarks him and skips the
        // limit. That keeps unmarking possible when the limit is reached.
        if (!this.chosen.delete(hero.resId)) {
            // Heroes already in the rally count along with the chosen: with a limit of 3, one
            // there and two chosen, 2 + 1 >= 3 refuses another.
            if (this.chosen.size + ownHeroes(this.params.cmdBandit).length >= most) {
                return DI.showTip(FW.G_W('超出上阵个数'));
            }
            this.chosen.add(hero.resId);
        }
        this.updateView();
    }

    private async setOut(): Promise<void> {
        if (!this.chosen.size) return DI.showTip(FW.G_W('请选择英雄'));
        const { id, state } = this.params.cmdBandit;
        // The choice is kept, so the player can confirm again once the next rally has taken this
        // one's place.
        if (state) return DI.showTip(FW.G_W('这一队刚出发，下一队马上集结'));
        // The set is spread into an array for the request. If it fails, the panel and the choice
        // stay.
        if (await this.ask(RequestBanditJoin, { id, heroId: [...this.chosen] })) this.unload();
    }
}

export const ForceJoin = GamePanelProxy.of('ForceJoin', PanelForceJoin);
