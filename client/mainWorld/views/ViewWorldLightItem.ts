import { NOBODY } from '#app/game/model/world/cityRules';
import { worldFile } from '#app/game/model/world/worldFiles';
import { EngineMain } from '#engine/EngineMain';
import type { Com } from '#platform/ui/Com';
import type { Picture } from '#platform/ui/Picture';
import { followForces, shownForce } from '../map/shownForce';
import { ViewWorldIObjtem } from './ViewWorldIObjtem';

/** The light is so many times as wide as the city's ground. */
const REACH = 2.3;
/** Light that is added to snow turns pink. */
const LIGHT = { blendMode: 2, alpha: 0.7, color: 0xffffff };
const LIGHT_ON_SNOW = { blendMode: 0, alpha: 0.8, color: 0xffe8c8 };

const [DARK, LIT] = [0x7c88a0, 0xffffff];
const CLOUDS = [
    [-260, -60],
    [240, 70],
    [0, 190],
] as const;
const CLOUD = { blendMode: 4, alpha: 0.3, color: 0xb8c8dc };
const CLOUD_SIZE = 2.2;

/** Warm light on the land around a city that somebody holds. One that nobody does lies dark under thin clouds. */
export class ViewWorldLightItem extends ViewWorldIObjtem {
    static override readonly __cname = 'ViewWorldLightItem';

    private isLit: boolean | undefined;
    private pictures: Picture[] = [];

    /** Gates have no ground of their own, and no light. */
    override load(lights: Com, clouds: Com, cityCom: Com, season: number): void {
        if (!cityCom.width) return;
        const show = (): void => {
            const isLit = shownForce(this.id) !== NOBODY;
            if (isLit === this.isLit) return;
            this.isLit = isLit;
            cityCom.tmone<Picture>('picture').color = isLit ? LIT : DARK;
            void (isLit ? this.light(lights, REACH * cityCom.width, season) : this.cover(clouds, season));
        };
        show();
        followForces(this, show);
    }

    private async light(layer: Com, width: number, season: number): Promise<void> {
        const [light] = await this.draw(['light'], worldFile('world_force', season));
        if (!light) return;
        Object.assign(light, season ? LIGHT : LIGHT_ON_SNOW);
        light
            .setSize(width, width / 2)
            .setPosition(this.x, this.y)
            .toParent(layer);
    }

    private async cover(layer: Com, season: number): Promise<void> {
        const names = CLOUDS.map((_, i) => `cloud_${i + 1}`);
        const clouds = await this.draw(names, worldFile('world_decorate_9', season));
        for (const [i, cloud] of clouds.entries()) {
            const [right, down] = CLOUDS[i]!;
            Object.assign(cloud, CLOUD);
            cloud
                .setScale(CLOUD_SIZE)
                .setPosition(this.x + right, this.y + down)
                .toParent(layer);
        }
    }

    /** In place of what was there; nothing when the city has changed hands meanwhile. */
    private async draw(names: readonly string[], atlas: string): Promise<Picture[]> {
        const { isLit } = this;
        const pictures = await Promise.all(names.map((name) => EngineMain.newGImageFrameAtlas(name, atlas)));
        const isWanted = this.isValid && isLit === this.isLit;
        for (const old of isWanted ? this.pictures : pictures) old.destroy();
        if (!isWanted) return [];
        this.pictures = pictures;
        for (const picture of pictures) picture.setPivot(0.5, 0.5, true);
        return pictures;
    }

    override destroy(): void {
        for (const picture of this.pictures) picture.destroy();
        this.pictures = [];
        super.destroy();
    }
}
