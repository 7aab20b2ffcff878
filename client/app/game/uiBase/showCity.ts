import { DI } from '#app/controller/DI';
import { CityType } from '#app/game/model/world/cityRules';
import { Com } from '#platform/ui/Com';
import type { Loader } from '#platform/ui/Loader';
import { Picture } from '#platform/ui/Picture';

/** Shows a city as it lies on the map, around the place of the loader. */
export function showCity(loader: Loader, cityId: number, mostWidth = 236, mostHeight = 190): void {
    const { cityType, belongForce } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
    // The capital's picture shows its gates.
    const pictured = cityType === CityType.gate ? CityType.capital : cityType;
    loader.url = DI.Ref.RefMgrcityType.getRef('type', pictured)!.icon;
    const city = loader.content;
    if (!(city instanceof Com)) return;
    const styles = city.getController('样式');
    if (styles) styles.selectedPage = String(belongForce);
    for (let i = 0; i < city.numChildren; i++) {
        const picture = city.getChildAt(i);
        if (!(picture instanceof Picture && picture.shown)) continue;
        const { x, y, width, height } = picture;
        const size = Math.min(mostWidth / width, mostHeight / height, 1);
        loader.setScale(size).setPosition(loader.x - size * (x + width / 2), loader.y - size * (y + height / 2));
        return;
    }
}
