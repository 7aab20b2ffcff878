/** A piece of an entity: its data, its place or what is seen of it. */
export abstract class ECSComponent {
    static readonly __cname: string = 'ECSComponent';

    /** Hook: the entity has ended; give back what was made for it. */
    destroy(): void {}
}
