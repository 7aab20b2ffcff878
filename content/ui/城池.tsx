import { type CityLook, cityLooks, cityPackage, cityPicture, cityPlace } from '#content/art/world/cities';
import type { Sources } from '#tools/ui/readSources';
import { points } from './世界城池/_city';

/** From the middle of each city to its signs above and its name below. */
const PLACES: Partial<Record<CityLook, Parameters<typeof points>[0]>> = {
    首府: { head: -330, name: 90, force: -520 },
    主城: { head: -240, name: 186 },
    钻石城: { head: -150, name: 110 },
    物资站: { head: -130, name: 126 },
    要塞: { head: -130, name: 126 },
    城镇_1: { head: -130, name: 118 },
    城镇_2: { head: -130, name: 118 },
    城镇_3: { head: -130, name: 118 },
};
const SMALL = { head: -130, name: 102 };

/** A city, as large as its ground and its houses. Light, smoke and towers reach farther. */
function city(look: CityLook, home: string) {
    const { width, height, foot, yard, rise } = cityPlace(look);
    const middle: [x: number, y: number] = [yard, yard / 2 + rise];
    return (
        <com w={2 * yard} h={yard + rise}>
            <image
                name="picture"
                src={`ui://${home}/${look}`}
                at={[middle[0] - foot[0], middle[1] - foot[1]]}
                w={width}
                h={height}
            />
            {points(PLACES[look] ?? SMALL, middle)}
        </com>
    );
}

/** "世界城池_首府", "世界城池_据点" and so on, and the same once more under snow: "世界城池_首府_雪". */
const packages = new Map<string, Sources>();
for (const snow of ['', '_雪'])
    for (const look of cityLooks) {
        const home = cityPackage(look) + snow;
        const known: Sources = packages.get(home) ?? { layouts: new Map(), pictures: {} };
        known.layouts.set(`组件_城池_${look}`, city(look, home));
        known.pictures[look] = () => cityPicture(look, snow !== '');
        packages.set(home, known);
    }

export default [...packages];
