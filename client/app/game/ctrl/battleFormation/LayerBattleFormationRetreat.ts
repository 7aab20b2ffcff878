/*
 * Lists the cities a hero can go to from a battle and sends the chosen one to the server. The ids
 * come with the parameters; `askServer` adds the garrisons to `infos` and only then fills the
 * list, because `renderCity` reads them. `select` moves the mark and `go` sends the request,
 * closing the layer if it is answered. The variant for attacks changes just the request and the
 * word shown.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdWorldCityInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestWorldCityInfo,
    RequestWorldHeroDash,
    RequestWorldHeroRetreat,
} from '#app/generated/requestMsg/RequestWorldMsg';
import { cityLook } from '#app/game/model/world/cityLook';
import { fillList } from '#app/game/uiBase/fillList';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface Params {
    heroResId: number;
    /** Where he can go, as the server says. */
    cityIds: readonly number[];
}

/** Where a hero goes who leaves a battle: back to an own city, with fewer soldiers. */
export class LayerBattleFormationRetreat extends GameLayer.of('ui://战斗编队/组件_战斗编队_撤退')<Params> {
    static override readonly __cname: string = 'LayerBattleFormationRetreat';
    protected readonly request: typeof RequestWorldHeroRetreat | typeof RequestWorldHeroDash = RequestWorldHeroRetreat;
    protected readonly kind: '撤退' | '突击' = '撤退';
    /**
     * An index into `cityIds`, not a city id; 0 marks the first row from the start.
     */
    private selected = 0;
    private readonly infos = new Map<number, CmdWorldCityInfo>();

    override init({ cityIds }: Params): void {
        const { com } = this;
        com.setSelectedPage('类型', this.kind);
        // Both bounds are in tenths of a percent: 50 and 120 would read 5%-12%.
        const [least, most] = DI.Ref.RefMgrgameConfig.getRef('key', 'battleArmyReduceValue').value;
        com.tm('文本_损失')
            .setVar('range', `${least! / 10}%-${most! / 10}%`)
            .flushVars();
        com.tm('list').initVirtualList(this, this.renderCity, (index) => this.select(index));
        com.tm('按钮_确定').setClick(this.go, this);
    }

    /** Who guards the cities. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const { cityIds } = this.proxy.initParams;
        const reply = await this.ask(RequestWorldCityInfo, { tlCityId: [...cityIds] }, how);
        if (!reply) return false;
        // Keyed by city, so the reply's order doesn't matter. A city it leaves out shows a
        // garrison of 0.
        for (const info of reply.tlCmdWorldCityInfo) this.infos.set(info.cityId, info);
        fillList(this, cityIds);
        return true;
    }

    private renderCity(index: number, row: Com<'ui://战斗编队/组件_撤退_城池'>, cityId: number): void {
        const { RefMgrcity, RefMgrcityType, RefMgrforce } = DI.Ref;
        const { name, cityType } = RefMgrcity.getRef('id', cityId)!;
        const kind = RefMgrcityType.getRef('type', cityType)!;
        // May be absent; force and level then count as 0, and a force without a row leaves name
        // and icon blank.
        const city = DI.CacheMgr.getCmdWorldCity(cityId);
        const force = RefMgrforce.getRef('id', city?.force ?? 0);
        const { npcArmyNumber = 0, roleArmyNumber = 0 } = this.infos.get(cityId) ?? {};
        row.tm('文本_城市名字').text = name;
        row.tm('文本_驻军数量').setVar('number', npcArmyNumber).setVar('add', roleArmyNumber).flushVars();
        row.tm('文本_驻军等级')
            .setVar('lv', city?.nocLevel ?? 0)
            .flushVars();
        row.tm('文本_状态').text = FW.G_W(`可以${this.kind}`);
        row.setSelectedPage('可突袭', '是');
        row.setSelectedPage('选中', index === this.selected ? '是' : '否');
        row.tm('cityIcon').url = cityLook(cityId);
        row.tm('文本_阵营类型').text = kind.desc;
        row.tm('文本_阵营名字').text = force?.name ?? '';
        row.tm('icon').url = force?.icon2 ?? '';
    }

    private select(index: number): void {
        this.selected = index;
        // The ids are the same; the update redraws the rows so that the old one loses its mark and
        // the new one gains it.
        this.com.tm('list').update(this.proxy.initParams.cityIds);
    }

    private async go(): Promise<void> {
        const { heroResId, cityIds } = this.proxy.initParams;
        const cityId = cityIds[this.selected]!;
        // Both requests are sent the same two fields, so the cast lets one call serve either. If
        // there is no reply, the layer stays open with its choice.
        if (await this.ask(this.request as typeof RequestWorldHeroRetreat, { heroResId, cityId })) this.unload();
    }
}

export const BattleFormationRetreat = GameLayerProxy.of('BattleFormationRetreat', LayerBattleFormationRetreat);

/** The same for a hero who goes on to a city of the enemy. */
class LayerBattleFormationAttack extends LayerBattleFormationRetreat {
    static override readonly __cname = 'LayerBattleFormationAttack';
    protected override readonly request = RequestWorldHeroDash;
    protected override readonly kind = '突击';
}

export const BattleFormationAttack = GameLayerProxy.of('BattleFormationAttack', LayerBattleFormationAttack);
