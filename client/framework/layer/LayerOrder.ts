/** The layers in which screens lie above each other; within a layer the one opened last lies on top. */
export enum LayerOrder {
    Scene = 0,
    /** The bars of the main screen: a dialog stays above them even when they are opened anew under it. */
    MainUI = 1,
    def = 2,
    // 3 is the tutorial's opening scene, above all screens that may be open when it begins.
    Guide = 10,
    TipsUI = 20,
}
