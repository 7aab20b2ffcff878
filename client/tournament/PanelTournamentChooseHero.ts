/*
 * Shows the player's tournament line-up as eight rows and lets him reorder or replace heroes while
 * changes are allowed. The rows are derived from the tournament model on each redraw; no copy of
 * the line-up is kept here. A tap opens the hero choice and a drag swaps two places. Both have to
 * pass canChange and can end in save, which sends the whole line-up, refreshes the top three and
 * redraws.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { RequestTournamentTactics } from '#app/generated/requestMsg/RequestTournamentMsg';
import { letDrag, type LineUpRow, showPlace } from '#app/game/ctrl/lineUp/showLineUp';
import { placesAt, TournamentState } from '#app/game/model/tournament/tournamentRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

const PLACES = 8;
/** On a place that this tournament doesn't open yet. */
const LOCKED = -1;

/** The player's line-up for the tournament. He moves his heroes with the finger, and changes them with a tap. */
export class PanelTournamentChooseHero extends GamePanel.of('ui://王者争霸/组件_争霸_布阵') {
    static override readonly __cname = 'PanelTournamentChooseHero';

    override init(): void {
        this.com.tm('list').init(this, this.renderPlace, this.onClickListItem);
        this.updateView();
    }

    private get topInfo() {
        return DI.ModelMgr.ModelTournament.tournamentTopInfo;
    }
    /**
     * Counts from a periodTime of 0 as long as the model has no top info.
     */
    private get open(): number {
        return placesAt(this.topInfo?.periodTime ?? 0, DI.Ref);
    }
    /** Hero ids by place; 0 where nobody stands. */
    private get lineUp(): number[] {
        // A new array on each call, cut or padded to the open places, so move can swap in it
        // without touching the model.
        return Array.from({ length: this.open }, (_, i) => this.topInfo?.heroIds[i] ?? 0);
    }

    updateView(): void {
        const { com, open, lineUp } = this;
        com.tm('text_name').text = DI.ModelMgr.ModelRole.CmdRole.name;
        com.tm('infactPower_imgfont').text = BigNum.sumToArray(this.topInfo?.power ?? []);
        // With three places open and heroes 11 and 12 on the first two, the rows get [11, 12, 0,
        // -1, -1, -1, -1, -1].
        com.tm('list').update(Array.from({ length: PLACES }, (_, i) => (i < open ? lineUp[i] : LOCKED)));
    }

    private renderPlace(index: number, item: LineUpRow, heroId: number): void {
        // The first count above the index tells which tournament opens the place: with counts 3,
        // 4, 5, index 3 is first covered by the 4 at position 1, so the text says 2.
        const opens = DI.Ref.RefMgrtournamentConfig.getRef('key', 'heroNumber').value.findIndex((n) => n > index) + 1;
        const why = heroId === LOCKED ? StringUtil.format(FW.G_W('第{0}届开放'), opens) : FW.G_W('点击选择英雄');
        const hero = heroId > 0 ? DI.CacheMgr.getCmdHero(heroId) : undefined;
        showPlace(item, hero, why);
        letDrag(this.com.tm('list'), item, index, !!hero, (to) => this.move(index, to));
    }

    /** Line-ups stand from the first fight on. */
    private canChange(): boolean {
        const { isToday, tournamentState } = DI.ModelMgr.ModelTournament;
        const isOpen = isToday && [TournamentState.SignIn, TournamentState.Preparing].includes(tournamentState);
        if (!isOpen) DI.showTip(FW.G_W('秋季00：00-19:30才可布阵'));
        return isOpen;
    }

    onClickListItem(index: number): void {
        if (index < this.open) this.openPanelTournamentSelectHero(index);
    }

    openPanelTournamentSelectHero(index: number): void {
        if (!this.canChange()) return;
        void DI.CtrlMgr.getCtrlTournament((ctrl) =>
            ctrl.openPanelTournamentSelectHero({
                selectedIndex: index,
                heroIds: this.lineUp,
                onChange: (heroIds) => void this.save(heroIds),
            }),
        );
    }

    private move(from: number, to: number): void {
        const heroIds = this.lineUp;
        // canChange comes last because it shows a tip when it refuses: a hero dropped where he
        // was, or on a locked place, causes none.
        if (to !== from && to < this.open && this.canChange()) {
            [heroIds[from], heroIds[to]] = [heroIds[to]!, heroIds[from]!];
            void this.save(heroIds);
        } else this.updateView();
    }

    private async save(heroIds: number[]): Promise<void> {
        const isDone = await this.ask(RequestTournamentTactics, { heroIds });
        if (isDone) await DI.ModelMgr.ModelTournament.askTopThree();
        // The panel may be gone after the waits. A refused request redraws too, which brings back
        // the line-up that the model holds.
        if (this.isValid) this.updateView();
    }
}

export const TournamentChooseHero = GamePanelProxy.of('TournamentChooseHero', PanelTournamentChooseHero);
