/** What a figure does. Battle data names these. */
export enum SoldierAniPlayAction {
    idle,
    move,
    attack,
    over,
}
