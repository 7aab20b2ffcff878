/*
 * Lists cities in a virtual list and narrows it by the text in the search field. The button, the
 * field's change event and the first call in `init` all run the same `search`, which filters the
 * city table anew, hands the result to the list and picks the page for found or nothing found. A
 * row takes its texts from the tables, but its force from `shownForce` at the moment it is drawn.
 */
import { DI } from '#app/controller/DI';
import { CityType } from '#app/game/model/world/cityRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { shownForce } from '../map/shownForce';

/** Finds cities by a part of their names. A tap on one leads the camera there. */
export class PanelMainWorldMinMapSearchCity extends GamePanel.of('ui://世界小地图/组件_世界_小地图_搜索') {
    static override readonly __cname = 'PanelMainWorldMinMapSearchCity';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawCity, this.onClickCity);
        this.com.tm('search.btn_search').setClick(this.search, this);
        this.com.tm('search.input').setOn('change', this.search, this);
        this.search();
    }

    private search(): void {
        const part = this.com.tm('search.input').text.trim();
        // A blank field lists by type instead: cities whose `cityType` isn't above
        // `CityType.diamonds`. With text, a city of any type can match, by the table's `name` as
        // it is before `FW.G_W`.
        const found = DI.Ref.RefMgrcity.getRefAll().filter(({ name, cityType }) =>
            part ? name.includes(part) : cityType <= CityType.diamonds,
        );
        this.com.tm('list').update(found);
        this.com.setSelectedPage('结果', found.length ? '有' : '无');
    }

    private drawCity(_: number, row: Com<'ui://世界小地图/组件_世界_小地图_搜索_行'>, city: RefRows['city']): void {
        const { desc, leidaIcon2 } = DI.Ref.RefMgrcityType.getRef('type', city.cityType)!;
        const force = shownForce(city.id);
        // Forces count from 1 and icons from 0, so force 2 takes the second icon of the first
        // group.
        row.tm('icon').url = leidaIcon2[0]![force - 1]!;
        row.tm('text_name').text = FW.G_W(city.name);
        row.tm('text_type').text = FW.G_W(desc);
        row.tm('text_force').text = FW.G_W(DI.Ref.RefMgrforce.getRef('id', force)!.name);
    }

    private onClickCity(_: number, _row: Com, { id }: RefRows['city']): void {
        this.unload();
        void DI.CtrlMgr.getCtrlMainWorld((world) => void world.mainWorldEcs.cameraAtCity(id));
    }
}

export const MainWorldMinMapSearchCity = GamePanelProxy.of('MainWorldMinMapSearchCity', PanelMainWorldMinMapSearchCity);
