/*
 * Draws the holder from the server's reply, but decides by the local model whether the daily
 * reward can be had. askServer feeds both: showForce gets the force and its leader, updateBtn only
 * whether the reward is still untaken. An update of the capital asks again, so an open tab follows
 * a conquest; taking the reward just redraws the button.
 */
import { DI } from '#app/controller/DI';
import {
    RequestCenterCityInfo,
    RequestCenterCityTakeDailyReward,
} from '#app/generated/requestMsg/RequestCenterCityMsg';
import { CAPITAL, NOBODY } from '#app/game/model/world/cityRules';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';

/** Who holds the capital, and the daily reward of its force. */
export class TabCaptialOwner extends GameTab.of('ui://首府战/组件_首府归属_归属') {
    static override readonly __cname = 'TabCaptialOwner';

    override init(): void {
        const { com } = this;
        const { value: rewards } = DI.Ref.RefMgrcenterConfig.getRef('key', 'dailyReward');
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list_reward'), rewards);
        com.tm('btn_get').setClick(() => void this.onClickGet(), this);
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, ({ id }) => {
            // The event names the city that was updated; the others change nothing here and would
            // only cause needless requests.
            if (id === CAPITAL) void this.askAnew('quietly');
        });
        // Until the first reply is in, the reward must not look as if it could be taken.
        com.setSelectedPage('领取', '不可领取');
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestCenterCityInfo, {}, how);
        if (!reply) return false;
        this.showForce(reply.forceId ?? NOBODY, reply.leaderName);
        this.updateBtn(!reply.takeDailyReward);
        return true;
    }

    private showForce(id: number, leaderName?: string): void {
        const { icon, name } = DI.Ref.RefMgrforce.getRef('id', id)!;
        this.com.tm('icon_force').url = icon;
        this.com.tm('text_force').text = name;
        // The sentence for NOBODY has no place for a name; a held capital without a leader reads
        // 总统：暂无.
        const leader = FW.G_W(id === NOBODY ? '等待第一支攻入首府的队伍' : '总统：{0}');
        this.com.tm('text_leader').text = StringUtil.format(leader, leaderName ?? FW.G_W('暂无'));
    }

    updateBtn(canTake: boolean): void {
        const { ModelCaptialWar } = DI.ModelMgr;
        const isOwn = ModelCaptialWar.getCaptialForce() === DI.CacheMgr.getCmdRole()!.force;
        const isPeace = ModelCaptialWar.checkIsEnd();
        this.com.tm('text_why').text = FW.G_W(isOwn ? '首府争夺中，暂时不能领取' : '首府不属于本阵营');
        // Ownership and peace go before the daily state: an untaken reward is still 不可领取 while the
        // war lasts, and 已领取 appears only for the own force in peace.
        this.com.setSelectedPage('领取', !isOwn || !isPeace ? '不可领取' : canTake ? '可领取' : '已领取');
    }

    async onClickGet(): Promise<void> {
        const reply = await this.ask(RequestCenterCityTakeDailyReward);
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // The reply already proves that the reward is taken, so nothing is asked again.
        this.updateBtn(false);
    }
}

export const CaptialOwner = GameTabProxy.of('CaptialOwner', TabCaptialOwner);
