import type { Com } from '#platform/ui/Com';
import { ViewWorldIObjtem } from './ViewWorldIObjtem';

/** Something over a city that comes and goes by itself: whether it is there is looked up once a second. */
export abstract class ViewWorldCitySign extends ViewWorldIObjtem {
    static override readonly __cname: string = 'ViewWorldCitySign';

    protected parent!: Com;
    /** Where on the map it stands, and how large that shows. */
    protected anchor = { x: 0, y: 0 };
    protected zoom = 1;
    /** Milliseconds until the next look. */
    protected timeLeft = 0;

    /** Draws what is there now, or takes it away. */
    protected abstract look(): void;

    /** `place`: the child of the city's picture that says where. The next `update` takes the first look. */
    protected stand(parent: Com, cityCom: Com, place: string): void {
        this.parent = parent;
        this.anchor = this.pointAt(cityCom, place);
        this.followMapScale(this.zoomOf(parent));
    }

    override update(ms: number): void {
        this.timeLeft -= ms;
        if (this.timeLeft > 0) return;
        this.timeLeft = 1000;
        this.look();
    }

    override mapScale(scale: number): void {
        this.zoom = scale;
    }
}
