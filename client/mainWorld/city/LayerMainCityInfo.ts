/*
 * Shows one city: who holds it, what it brings, when it can be attacked and who guards it. The
 * holder comes from the cached city record, the guards from a request of their own, whose reply is
 * kept in the layer. `init` therefore draws at once what the cache knows, and the guards follow
 * when `askServer` has its reply. Later changes of the record redraw the window through the same
 * `updateView`, and a change of holder also has the guards asked for anew.
 */
import { DI } from '#app/controller/DI';
import { cityLook } from '#app/game/model/world/cityLook';
import { CityType, NOBODY } from '#app/game/model/world/cityRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { RequestWorldCityInfo } from '#app/generated/requestMsg/RequestWorldMsg';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { ViewHeroItemSmall } from '#app/game/fguiExtend/heroes/ViewHeroItemSmall';
import type { Com } from '#platform/ui/Com';
import type { CmdRoleHero, CmdWorldCityInfo, CmdWorldPraetorian } from '#protobuf/messages';
import { whenOpen } from './attackTime';
import { drawIncome } from './drawIncome';

/** The dialog is as tall as it needs for so many of them. */
const ROWS = ['1', '2', '3'] as const;

/** Some of those who guard a city. */
type Guards = { npc: number } | { praetorians: readonly CmdWorldPraetorian[] } | CmdRoleHero;

/** A city of the world: its holder, its income, when it can be attacked, and who guards it. */
export class LayerMainCityInfo extends GameLayer.of('ui://世界弹窗/组件_城池详情')<{ cityId: number }> {
    static override readonly __cname = 'LayerMainCityInfo';
    private cityId = 0;
    /**
     * Undefined until the first reply, and `updateView` leaves out the guards for so long.
     * Afterwards the last reply stays in use until a newer one replaces it.
     */
    private cmdWorldCityInfo: CmdWorldCityInfo | undefined;

    override init({ cityId }: { cityId: number }): void {
        const { com } = this;
        this.cityId = cityId;
        const list = com.tm('list');
        list.initVirtualList(this, this.renderListItem, this.onClickGuards);
        // Pages turn by the two buttons only. A swipe would move the list without `showPage`, and
        // the page number would no longer fit.
        list.touchScroll = false;
        com.tm('btn_left').setClick(() => this.turnPage(-1), this);
        com.tm('btm_right').setClick(() => this.turnPage(1), this);
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, ({ id }, _, before) => {
            // The event also tells of other cities, which don't matter here.
            if (id !== cityId) return;
            if (before.force) this.onTaken();
            this.updateView();
        });
        this.showHolder();
        this.updateView();
    }

    /** Others guard it now. */
    private onTaken(): void {
        this.showHolder();
        void this.askAnew('quietly');
    }

    /** What it brings, and to whom. */
    private showHolder(): void {
        const { com, cityId } = this;
        com.tm('icon_city').url = cityLook(cityId);
        drawIncome(
            [com.tm('infoItem_1'), com.tm('infoItem_2'), com.tm('infoItem_3'), com.tm('infoItem_4')],
            cityId,
            () => this.unload(),
        );
        this.updateCityBuff();
    }

    /** Who guards it. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestWorldCityInfo, { tlCityId: [this.cityId] }, how);
        // On failure the guards shown before stay as they are.
        if (!reply) return false;
        // Only one city is asked for, so the first entry is its own.
        this.cmdWorldCityInfo = reply.tlCmdWorldCityInfo[0];
        this.updateView();
        return true;
    }

    /** What the city adds to all of the force that holds it. */
    private updateCityBuff(): void {
        const { cityAdd, belongForce } = DI.Ref.RefMgrcity.getRef('id', this.cityId)!;
        const bonuses = Object.entries(cityAdd);
        const isHeld = DI.CacheMgr.getCmdWorldCity(this.cityId)?.force !== NOBODY;
        // The bonuses are shown only when someone holds the city and there is at least one.
        this.com.setSelectedPage('城市buff', isHeld && bonuses.length ? '有' : '无');
        // The cast only satisfies the type of the page names; at run time it is whichever force
        // the reference data gives.
        this.com.setSelectedPage('默认势力', String(belongForce) as '1');
        const { RefMgrattribute } = DI.Ref;
        this.com.tm('文本_buff').text = bonuses
            .map(([id, value]) => {
                // `Object.entries` turns the ids into strings, so the id is made a number again
                // for the lookup. Each piece ends with its own line break, which is why they are
                // joined with nothing between.
                const { name } = RefMgrattribute.getRef('id', Number(id))!;
                const text = RefMgrattribute.getAttributeValueStr(id, value);
                return StringUtil.format(FW.G_W('{0}[color=#ffa34f]+{1}[/color]<br/>'), name, text);
            })
            .join('');
    }

    private updateView(): void {
        const { com, cityId } = this;
        const { name, cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        const { desc, attackTime } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
        const city = DI.CacheMgr.getCmdWorldCity(cityId)!;
        com.tm('com_pub_layer').title = name;
        com.tm('com_force_tag').updateByRefId(city.force);
        com.tm('text_city_level').setVar('level', desc).flushVars();
        com.tm('text_Army_level').setVar('level', city.nocLevel).flushVars();
        const castellan = city.tlCmdWorldCityCastellan[0]?.ownName ?? FW.G_W('无');
        com.tm('text_city_palyer').setVar('name', castellan).flushVars();
        com.setSelectedPage('攻打', attackTime.length ? '是' : '否');
        // Filled in whether or not its page is showing. It is meant for cities without set hours:
        // a main city can't be attacked at all, the others at any time.
        com.tm('text_always').text = cityType === CityType.main ? FW.G_W('主城无法攻打') : FW.G_W('随时可以攻打');
        com.tm('text_attack_time').setVar('time', whenOpen(cityType)).flushVars();
        if (this.cmdWorldCityInfo) this.updateGuards(this.cmdWorldCityInfo);
    }

    // ---- who guards it

    private updateGuards(info: CmdWorldCityInfo): void {
        const { npcArmyNumber: npc, roleArmyNumber, tlCmdWorldPraetorian: praetorians, tlCmdRoleHero } = info;
        this.com.tm('text_city_army_num').setVar('npc', npc).setVar('player', roleArmyNumber).flushVars();
        // The city's own troops make one row however many they are, the praetorians share another,
        // and each player's army has its own. With 5000 troops, three praetorians and two players
        // that is four rows. Groups with nobody in them get no row.
        const guards: Guards[] = [
            ...(npc ? [{ npc }] : []),
            ...(praetorians.length ? [{ praetorians }] : []),
            ...tlCmdRoleHero,
        ];
        const { com } = this;
        // Held between 1 and 3: four rows give min(4, 3) = 3 and so page '3', and none still gives
        // page '1', which leaves room for the empty state.
        com.setSelectedPage('行数', ROWS[Math.min(Math.max(guards.length, 1), ROWS.length) - 1]!);
        com.tm('list').update(guards);
        com.setSelectedPage('驻军', guards.length ? '有' : '无');
        // Read after the update, as the number of pages depends on the new rows and on the height
        // chosen above.
        com.setSelectedPage('多页', com.tm('list').pageCount > 1 ? '是' : '否');
        // The height may have changed, so the dialog is put in the middle again.
        com.toCenter();
        this.showPage();
    }

    private turnPage(by: number): void {
        const list = this.com.tm('list');
        // Stops at both ends: back from page 0 stays at 0, and onward from the last page stays
        // there.
        list.page = Math.min(Math.max(list.page + by, 0), list.pageCount - 1);
        this.showPage();
    }
    private showPage(): void {
        const { page, pageCount } = this.com.tm('list');
        // Pages count from 0 but are read from 1, so page 0 of 3 shows as 1/3. An empty list still
        // counts as one page.
        this.com.tm('text_page').text = `${page + 1}/${Math.max(pageCount, 1)}`;
    }

    private renderListItem(_: number, item: Com<'ui://世界弹窗/组件_城池详情_驻军'>, guards: Guards): void {
        // The kinds of guards are told apart by the key they carry; what has neither `npc` nor
        // `praetorians` is a player's army.
        if ('npc' in guards) {
            item.setSelectedPage('驻军', 'npc');
            item.tm('text_npc').setVar('number', guards.npc).flushVars();
        } else if ('praetorians' in guards) {
            item.setSelectedPage('驻军', '护国军');
            // The first praetorian's army gives its name to the whole row.
            item.tm('文本_名字').text = DI.Ref.RefMgrarmy.getRef('id', guards.praetorians[0]!.armyId)!.name;
        } else {
            item.setSelectedPage('驻军', 'player');
            item.tm('com_item_player').updateHead(guards.avatar);
            item.tm('text_att').text = BigNum.shortNum(guards.armyNumber);
            item.tm('text_player_name').text = guards.roleName;
            item.tm('list').init(this, this.renderHeroListItem);
            // Each player's row holds a list of its own, filled with the ids of the heroes in that
            // army.
            item.tm('list').update(guards.heroResId);
        }
    }
    private renderHeroListItem(_: number, item: ViewHeroItemSmall, heroResId: number): void {
        item.updateByRefId(heroResId);
    }

    private onClickGuards(_: number, _item: Com, guards: Guards): void {
        // Only a player's army has a `roleId`, so a tap on the other rows does nothing.
        if ('roleId' in guards) DI.CtrlMgr.CtrlTip.showPlayerInfo(guards.roleId);
    }
}

export const MainCityInfo = GameLayerProxy.of('MainCityInfo', LayerMainCityInfo);
