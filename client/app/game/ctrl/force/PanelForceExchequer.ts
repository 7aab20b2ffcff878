/*
 * Shows the force's treasury: red packets to take, income from cities, and the yearly dividend
 * with its level. The state is one CmdForceStorage, replaced by askServer or by the reply to a
 * taken dividend, and updateView draws it together with the cached cities. Changed reminders cause
 * a new request, changed cities only a redraw. Taking red packets brings back goods but no
 * storage, so that way ends with asking again.
 */
import { StringUtil } from '#framework/utils/StringUtil';
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdForceRedPacket, CmdForceStorage } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestForceStorageInfo,
    RequestForceTakeRedPacket,
    RequestForceTakeTreasureReward,
} from '#app/generated/requestMsg/RequestForceMsg';
import { dayIncome, dividend } from '#app/game/model/main/treasuryRules';
import { CityType } from '#app/game/model/world/cityRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { DAY, YEAR } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';

/** The colours of dividend levels, each from its level on. */
const _tlColor: readonly [level: number, color: string][] = [
    [0, '#ffffff'],
    [5, '#ffa34f'],
    [8, '#cb3737'],
];

/** The treasury of the force: its income, the player's share at the end of the year, and the red packets in it. */
export class PanelForceExchequer extends GameLayer.of('ui://阵营/组件_阵营_阵营金库') {
    static override readonly __cname = 'PanelForceExchequer';
    protected override readonly _ruleKey = 'forceExchequer';
    /**
     * Null until the first reply. City records may change before that, so updateView returns early
     * and takeRedPackets sends nothing.
     */
    private _cmdForceStorage: CmdForceStorage | null = null;

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderListItem);
        com.tm('btn_receive').setClick(this.takeRedPackets, this);
        com.tm('icon_box').setClick(this.takeDividend, this);
        com.tm('btn_noreward').setClick(() => DI.showTip(FW.G_W('冬季22点可领取')), this);
        // Whatever comes into it, or is taken on another device, changes the badge.
        followRecords(this, ['CmdRemind'], () => void this.askAnew('quietly'));
        // A city won or lost changes the income, which is worked out here from cached records, so
        // no request is needed.
        followRecords(this, ['CmdWorldCity'], this.updateView);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestForceStorageInfo, {}, how);
        if (!reply) return false;
        this._cmdForceStorage = reply.cmdForceStorage;
        this.updateView();
        return true;
    }

    private updateView(): void {
        const storage = this._cmdForceStorage;
        if (!storage) return;
        const { com } = this;
        const { redPactetNum, cmdForceRedPacket, taxDiamond } = storage;
        com.tm('btn_receive').setSelectedPage('变灰', redPactetNum > 0 ? '否' : '是');
        com.setSelectedPage('红点', redPactetNum > 0 ? '是' : '否');
        com.tm('text_red_packet').setVar('num', redPactetNum).flushVars();
        com.setSelectedPage('红包', cmdForceRedPacket.length ? '有' : '无');
        com.tm('list').update(cmdForceRedPacket);

        const { force } = DI.CacheMgr.getCmdRole()!;
        const cities = DI.CacheMgr.getTlCmdWorldCity().filter((city) => city.force === force);
        // Only main and diamonds cities are counted in the text on occupation. The income below is
        // worked out from all cities of the force.
        const large = cities.filter(({ id }) => {
            const { cityType } = DI.Ref.RefMgrcity.getRef('id', id)!;
            return cityType === CityType.main || cityType === CityType.diamonds;
        });
        const today = dayIncome(cities, DI.Ref);
        com.tm('文本_占领').setVar('city', large.length).flushVars();
        com.tm('文本_累计').setVar('income', BigNum.shortNum(taxDiamond)).flushVars();
        com.tm('文本_今日').setVar('income', BigNum.shortNum(today)).flushVars();
        this.updateDividend(storage, today);
    }

    private updateDividend(storage: CmdForceStorage, today: number): void {
        const { com } = this;
        const { level, achievement, tlCmdGoods } = storage;
        // The first of the goods is the dividend waiting to be taken; an empty list leaves ready
        // undefined, and that decides page, bar and amount below.
        const [ready] = tlCmdGoods;
        com.setSelectedPage('可领取', ready ? '是' : '否');
        // The model gives seconds, TimeUtil.now() counts milliseconds, hence the factor 1000.
        const winter = 1000 * DI.ModelMgr.ModelTime.getNextWinter22Time();
        // Once this winter's hour has passed, the text points to the one a game year later instead
        // of to a moment gone by.
        const next22 = winter > TimeUtil.now() ? winter : winter + YEAR * DAY;
        com.tm('btn_noreward.text_day').text = TimeUtil.nearDay(next22);
        // The last row whose level is reached wins, so the rows must stay in rising order: level 4
        // is white, 5 to 7 take '#ffa34f', 8 and above '#cb3737'. The row from 0 makes sure that
        // something is found.
        const [, color] = _tlColor.findLast(([from]) => from <= level)!;
        const text = StringUtil.format(FW.G_W('[color={0}]{1}级[/color]'), color, level);
        com.tm('文本_当前分红').setVar('level', text).flushVars();

        const levels = DI.Ref.RefMgrforceTreasureLevel;
        // The bar runs towards the next level. At the top there is none, so the last is used
        // again: with 10 levels, level 9 and level 10 both give 10. This relies on levels being
        // numbered up to the number of rows.
        const next = levels.getRef('level', Math.min(level + 1, levels.getRefAll().length))!;
        const bar = com.tm('bar');
        bar.max = next.exp;
        // A dividend that waits empties it.
        bar.value = ready ? 0 : achievement;
        // Shows the real achievement even while a waiting dividend keeps the bar at 0.
        bar.tm('text').text = `${achievement}/${next.exp}`;

        // A waiting dividend has a fixed amount, which is shown as it is. Otherwise this is a
        // forecast from the storage, today's income and the season, and it moves with the cities.
        const number = ready?.number ?? dividend(storage, today, DI.ModelMgr.ModelTime.getSeasonIdx(), DI.Ref);
        com.tm('com_item').updateByRefId(roleProperty.diamond, number);
    }

    private renderListItem(_: number, row: Com<'ui://阵营/组件_阵营_红包'>, packet: CmdForceRedPacket): void {
        row.tm('text_name').text = packet.name;
        row.tm('text_desc').setVar('num', packet.number).flushVars();
        row.tm('com_item_player').updateHead(packet.avatar);
        row.tm('text_add').text = `+${packet.diamond}`;
    }

    // ---- taking

    private async takeRedPackets(): Promise<void> {
        if (!this._cmdForceStorage?.cmdForceRedPacket.length) return;
        const reply = await this.ask(RequestForceTakeRedPacket);
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // The reply holds only the goods, so number, list and badge stay as they were until the
        // storage is asked for again.
        void this.askAnew('quietly');
    }

    private async takeDividend(): Promise<void> {
        const reply = await this.ask(RequestForceTakeTreasureReward);
        if (!reply) return;
        // This reply brings the new storage with it, so the screen is up to date before the reward
        // is shown, without a further request.
        this._cmdForceStorage = reply.cmdForceStorage;
        this.updateView();
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ForceExchequer = GameLayerProxy.of('ForceExchequer', PanelForceExchequer);
