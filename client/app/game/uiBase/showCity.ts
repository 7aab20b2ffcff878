import { DI } from '#app/controller/DI';
import { Com } from '#platform/ui/Com';
import type { Loader } from '#platform/ui/Loader';
import { cityLook } from '../model/world/cityLook';

/** Shows a city as it lies on the map, around the place of the loader. */
export function showCity(loader: Loader, cityId: number, mostWidth = 236, mostHeight = 190): void {
    loader.url = cityLook(cityId, DI.ModelMgr.ModelTime.getSeasonIdx());
    const city = loader.content;
    if (!(city instanceof Com)) return;
    const { x, y, width, height } = city.getChild('地基')!;
    const size = Math.min(mostWidth / width, mostHeight / height, 1);
    loader.setScale(size).setPosition(loader.x - size * (x + width / 2), loader.y - size * (y + height / 2));
}
