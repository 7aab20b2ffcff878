/** How far a system has come. States compare as numbers: from `loaded` on, nobody has to wait for it. */
export enum ECSSystemStateEnum {
    added,
    loaded,
    running,
    ended,
}
