/** What lies on the stage above all screens, from the lowest to the highest. */
export enum UIOrder {
    /** The tutorial's overlay and the hints that point at something. */
    Guide = 1,
    Loading,
    LoadingView,
    TipBuildUpgrade,
    /** Whatever is loading, the player reads what went wrong. */
    Tips,
}
