/*
 * Lists the player's cities that can have a castellan, page by page. updateViewCityList joins
 * reference tables with cached city records into rows and hands over to turnTo, which keeps the
 * page in range, draws it and asks the server how long its castellans have been away. That answer
 * comes later and only refreshes the rows in view. Appointing is left to another panel, opened for
 * officers whose post allows it; the changed city record then leads back to updateViewCityList.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdWorldCityInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestWorldCityInfo } from '#app/generated/requestMsg/RequestWorldMsg';
import { takesCastellan } from '#app/game/model/main/castellanRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { awayFor } from '../drawMember';
import { showHome } from '../showHome';
import { ForceDirectorAppoint } from './PanelForceDirectorAppoint';

/**
 * A row ready for drawing, joined from the city table, the city type table and the cached record
 * of the city.
 */
interface City {
    cityId: number;
    name: string;
    cityType: number;
    /** The type in words, and what its castellan gets a day. */
    type: string;
    /**
     * 0 when the type has no salary, which the row shows as none.
     */
    diamond: number;
    /** Who governs it. */
    player: string | undefined;
}

/** The cities of the force, the most important first, with their castellans. Some officers appoint them here. */
export class PanelForceDirector extends GamePanel.of('ui://阵营/组件_阵营_城市主官') {
    static override readonly __cname = 'PanelForceDirector';
    declare proxy: GamePanelProxy;
    private _cityListData: readonly City[] = [];
    /** Only cities without castellan. */
    private _isCheck = false;
    /**
     * Counted from 0, while the text on the screen counts from 1. turnTo keeps it between 0 and
     * pages - 1.
     */
    private page = 0;
    private perPage = 1;
    /** Since when castellans are away, as far as they were asked for. */
    private infos: readonly CmdWorldCityInfo[] = [];

    override init(): void {
        const { com } = this;
        showHome(com.tm('icon_home'), DI.CacheMgr.getCmdRole()!.force);
        com.tm('list_city').initVirtualList(this, this.renderListItem);
        // Must be known before the first updateViewCityList at the end of init, or the pages would
        // be cut with the initial size of 1.
        this.perPage = com.tm('list_city').rowsInView;
        com.tm('btn_last').setClick(() => this.turnTo(this.page - 1), this);
        com.tm('btn_next').setClick(() => this.turnTo(this.page + 1), this);
        com.tm('btn_checkbox').setOn('change', this.onCheck, this);
        followRecords(this, ['CmdWorldCity'], this.updateViewCityList);
        this.updateViewCityList();
    }

    private onCheck(): void {
        this._isCheck = this.com.tm('btn_checkbox').selected;
        // The filter makes another list, so the old page number means nothing in it.
        this.page = 0;
        this.updateViewCityList();
    }

    private updateViewCityList(): void {
        const { force } = DI.CacheMgr.getCmdRole()!;
        const isPeace = DI.ModelMgr.ModelCaptialWar.checkIsEnd();
        this._cityListData = DI.Ref.RefMgrcity.getRefAll()
            .flatMap(({ id: cityId, name, cityType }) => {
                const city = DI.CacheMgr.getCmdWorldCity(cityId);
                const player = city?.tlCmdWorldCityCastellan[0]?.ownName;
                // A city without a record has no force and drops out here. With the box ticked, so
                // does a city that has a castellan; takesCastellan also depends on whether the
                // capital war is over.
                if (city?.force !== force || !takesCastellan(cityType, isPeace) || (this._isCheck && player)) return [];
                const { desc: type, salary } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
                return { cityId, name, cityType, type, diamond: Number(salary[0]?.number ?? 0), player };
            })
            .toSorted((a, b) => a.cityType - b.cityType);
        this.com.setSelectedPage('列表', this._cityListData.length ? '有' : '无');
        this.com.tm('text_none').title = FW.G_W(this._isCheck ? '每座城池都有执政官' : '阵营还没有可以任命的城池');
        // Stays on the current page when a city record changes. If the list has become shorter,
        // turnTo moves back to the last page there is.
        this.turnTo(this.page);
    }

    /**
     * 12 cities at 5 a page make 3 pages. An empty list still makes 1, so the text reads 1/1 and
     * the clamp in turnTo never falls below 0.
     */
    private get pages(): number {
        return Math.max(Math.ceil(this._cityListData.length / this.perPage), 1);
    }
    /**
     * Page 2 of 12 cities at 5 a page asks for places 10 to 15, and slice simply ends with the two
     * that exist.
     */
    private get shown(): readonly City[] {
        return this._cityListData.slice(this.page * this.perPage, (this.page + 1) * this.perPage);
    }

    private turnTo(page: number): void {
        // The buttons pass page - 1 and page + 1 unchecked: from page 0 back gives -1 and becomes
        // 0, and past the end the last page stays.
        this.page = Math.min(Math.max(page, 0), this.pages - 1);
        this.com.tm('text_page').text = `${this.page + 1}/${this.pages}`;
        this.com.tm('list_city').update(this.shown);
        void this.askInfos();
    }

    /** Whether the castellans of this page are there. */
    private async askInfos(): Promise<void> {
        const { shown } = this;
        if (!shown.length) return;
        const reply = await this.ask(RequestWorldCityInfo, { tlCityId: shown.map(({ cityId }) => cityId) }, 'quietly');
        if (!reply) return;
        this.infos = reply.tlCmdWorldCityInfo;
        // Draws the same rows again with the new times. Going through turnTo would ask once more,
        // and so on without end.
        this.com.tm('list_city').refreshVirtualList();
    }

    private renderListItem(_: number, row: Com<'ui://阵营/组件_阵营_城市主官_行'>, city: City): void {
        // Matched by city id. Three cases follow: undefined means not yet known, 0 means online,
        // anything else is the time of leaving.
        const { loginOutTime } = this.infos.find(({ cityId }) => cityId === city.cityId) ?? {};
        row.tm('text_name').text = city.name;
        row.tm('text_type').text = city.type;
        row.tm('text_build').text = city.diamond ? StringUtil.format(FW.G_W('{0}/天'), city.diamond) : FW.G_W('无');
        row.setSelectedPage('主政官', city.player ? '有' : '无');
        row.tm('text_player').text = city.player ?? FW.G_W('空缺');
        row.setSelectedPage('状态', loginOutTime === 0 ? '在线' : '离线');
        // While the time is unknown the words stay empty; awayFor would take undefined for 0 and
        // call the castellan online.
        row.tm('文本_状态').text = loginOutTime === undefined ? '' : awayFor(loginOutTime);
        row.tm('btn_appoint').setClick(() => this.onBtnAppointClick(city.cityId), this);
    }

    private onBtnAppointClick(cityId: number): void {
        const { nobility } = DI.CacheMgr.getCmdRole()!;
        // Without a row for his nobility the player holds no post, which gets another message than
        // a post lacking this right.
        const post = DI.Ref.RefMgrofficer.getRef('id', nobility);
        if (!post) DI.showTip(FW.G_W('没有官职'));
        else if (post.commissionCastellan === 1) this.proxy.parent.addPanel(ForceDirectorAppoint, { cityId });
        else DI.showTip(FW.G_W('没有权限'));
    }
}

export const ForceDirector = GamePanelProxy.of('ForceDirector', PanelForceDirector);
