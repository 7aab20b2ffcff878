export enum FWEventType {
    /** The server's day has turned: whoever shows daily data asks for it again. */
    theNextDay = 0,
    /** The size of the screen or its notch has changed: screens fit themselves anew. */
    viewResize = 1,
}
