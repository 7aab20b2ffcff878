import type { ECSComponent } from './ECSComponent';

export type EntityKey = string | number;
/** Also classes whose constructors take something. */
export type ClassOf<T> = abstract new (...args: any[]) => T;

/** A thing in a world, such as a building or a hero, known by its key and made of components. */
export class ECSEntity {
    static readonly __cname: string = 'ECSEntity';

    destroyed = false;
    /** Called once, at its end: whoever keeps the entity forgets it. */
    onEnd: (() => void) | undefined;
    private readonly components = new Map<unknown, ECSComponent>();

    constructor(readonly key: EntityKey) {}

    get isValid(): boolean {
        return !this.destroyed;
    }

    /** One of each class. */
    addCom(component: ECSComponent): void {
        this.components.set(component.constructor, component);
    }

    getCom<C extends ECSComponent>(ComponentClass: ClassOf<C>): C | undefined {
        return this.components.get(ComponentClass) as C | undefined;
    }

    destroy(): void {
        if (this.destroyed) return;
        this.destroyed = true;
        for (const component of this.components.values()) component.destroy();
        this.onEnd?.();
    }
}
