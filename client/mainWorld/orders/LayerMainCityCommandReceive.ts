/*
 * Tells the player who ordered what for a city, what the order brings, how many armies guard the
 * place and when it can be attacked. City and type come from `ModelMain.commandReceiveInfo`, which
 * has to be set before the layer opens, as `askServer` and `init` both read it unchecked. The
 * order and the holder are taken from the cached city; the server is asked only for the armies.
 */
import { DI } from '#app/controller/DI';
import { RequestWorldCityInfo } from '#app/generated/requestMsg/RequestWorldMsg';
import { GameOrder } from '#app/game/model/world/orderRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { FW } from '#framework/FW';
import { escapeText } from '#platform/ui/text/markup';
import type { CmdWorldCityOrder } from '#protobuf/messages';
import { hoursInWords } from '../city/attackTime';

/** Somebody has ordered the player's force to attack or to defend a city: the one that `ModelMain` was told of. */
export class LayerMainCityCommandReceive extends GameLayer.of('ui://世界弹窗/组件_收到命令') {
    static override readonly __cname = 'LayerMainCityCommandReceive';

    /** How many guard the city. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const { cityId } = DI.ModelMgr.ModelMain.commandReceiveInfo!;
        const reply = await this.ask(RequestWorldCityInfo, { tlCityId: [cityId] }, how);
        if (!reply) return false;
        // A city missing from the reply, or a number missing in it, counts as 0: three armies of
        // one kind and none given of the other show as 3.
        const { npcArmyNumber = 0, roleArmyNumber = 0 } = reply.tlCmdWorldCityInfo[0] ?? {};
        const armies = npcArmyNumber + roleArmyNumber;
        this.com.tm('army_num').setVar('num', armies).flushVars();
        return true;
    }

    override init(): void {
        const { cityId, type } = DI.ModelMgr.ModelMain.commandReceiveInfo!;
        // A city can have several orders at a time, so this one is found by its type and not by
        // its place. A city that isn't in the cache is treated like an order that has ended.
        const order = DI.CacheMgr.getCmdWorldCity(cityId)?.tlCmdWorldCityOrder.find((one) => one.type === type);
        // It has ended meanwhile.
        if (!order) return this.unload();
        this.com.tm('btn_goto').setClick(() => {
            this.unload();
            DI.CtrlMgr.CtrlGoto.gotoCity(cityId);
        }, this);
        this.showCity(cityId);
        this.showCommonInfo(cityId, order);
    }

    private showCity(cityId: number): void {
        const { com } = this;
        const { name, cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        const { desc, attackTime } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
        com.tm('city_type').setVar('citytype', desc).flushVars();
        com.tm('city_show.city_name').text = name;
        // Forces count from 1 and pages from 0: force 2 gets page 1. The city is surely cached,
        // since `init` has just found the order in it.
        com.tm('city_show').setSelectedIndex('阵营', DI.CacheMgr.getCmdWorldCity(cityId)!.force - 1);
        // Shows two attack times at most. With one, the second text is empty; with none, the first
        // reads 时间不限.
        const [first = FW.G_W('时间不限'), second = ''] = attackTime.map(hoursInWords);
        com.tm('attack_time1').setVar('time1', first).flushVars();
        com.tm('attack_time2').setVar('time2', second).flushVars();
    }

    private showCommonInfo(cityId: number, { type, roleName, officerId }: CmdWorldCityOrder): void {
        const { com } = this;
        // Whatever isn't a siege is worded as defence below, so the layer suits only these two
        // kinds of order.
        const isSiege = type === GameOrder.SIEGE;
        const office = DI.Ref.RefMgrofficer.getRef('id', officerId)?.name ?? '';
        const { effect, time } = DI.Ref.RefMgrgameOrder.getRef('type', type)!;
        com.setSelectedPage('类型', isSiege ? '攻城' : '守城');
        com.tm('occupation_name').text = `【${office}】`;
        com.tm('publish_name').text = `【${roleName}】`;
        // A player's name may look like markup, as `<b>` does; escaped, it is shown letter by
        // letter in this text. The effect is in tenths of a percent and the time in seconds, both
        // rounded: 155 reads as 16% and 7200 as 2.
        com.tm('info_tex')
            .setVar('office', office)
            .setVar('name', escapeText(roleName))
            .setVar('type', isSiege ? FW.G_W('攻城令') : FW.G_W('守城令'))
            .setVar('doing', isSiege ? FW.G_W('进攻') : FW.G_W('防守'))
            .setVar('cityname', DI.Ref.RefMgrcity.getRef('id', cityId)!.name)
            .setVar('war', `${Math.round(effect / 10)}%`)
            .setVar('time', Math.round(time / 3600))
            .flushVars();
    }
}

export const MainCityCommandReceive = GameLayerProxy.of('MainCityCommandReceive', LayerMainCityCommandReceive);
