/** What lies on the stage above all screens, from the lowest to the highest. */
export enum UIOrder {
    /** The line of announcements. */
    Notice = 1,
    /** The tutorial's overlay and the hints that point at something. */
    Guide,
    Loading,
    LoadingView,
    TipBuildUpgrade,
    /** Whatever is loading, the player reads what went wrong. */
    Tips,
    Stats,
}
