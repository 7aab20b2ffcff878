/** What the start bundle offers to the game: it loads bundles, watches the screen, and keeps time for those who belong to no screen. */
export interface StartComponent {
    readonly moduleMgr: {
        /** Whether there is such a bundle at all. */
        hasModule(name: string): boolean;
        readonly readyModules: readonly string[];
        isModuleReady(name: string): boolean;
        loadModule(name: string): Promise<boolean>;
        /** Ends when there is what the game can't go on without; otherwise the player begins anew. */
        need(load: () => Promise<boolean>): Promise<void>;
        /** Tells whether it came within some tries. */
        persist(load: () => Promise<boolean>, tries?: number): Promise<boolean>;
        /** Why a bundle can't be had, in words for the player. */
        whyLost(): Promise<'游戏文件暂时取不到' | '游戏有了新版本' | '网络连接不上'>;
        loadModuleProto(): Promise<boolean>;
        /** What publishers have of their own in the mini-game. */
        loadModuleSdkMiniweixinkelmi(): Promise<boolean>;
        loadModuleSdkMiniWeiXinBrastova(): Promise<boolean>;
    };
    readonly screenAdapter: {
        readonly isFullPhone: boolean;
        resizeCallback: () => void;
    };
    scheduleOnce(fn: () => void, seconds: number): () => void;
    unschedule(handle: () => void): void;
    unscheduleAllCallbacks(): void;
}
