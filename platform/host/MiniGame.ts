/** Every answer of the runtime says in `errMsg` what became of the call, for example "login:ok". Failed calls reject with it. */
export interface MiniGameAnswer {
    errMsg: string;
}

export interface ShareCard {
    title: string;
    imageUrl: string;
    imageUrlId?: string;
    query?: string;
}

/** What the mini-game runtime offers beside a page. Optional members are missing from older versions of it. */
export interface MiniGame {
    readonly system: 'android' | 'ios' | 'other';
    /** The build that runs. */
    readonly envVersion: 'develop' | 'trial' | 'release';
    readonly launch: {
        scene: number;
        query: Record<string, string>;
        referrer?: { appId: string; extraData?: unknown };
    };

    login(): Promise<MiniGameAnswer & { code?: string }>;
    request(ask: {
        url: string;
        method?: 'GET' | 'POST';
        header?: Record<string, string>;
        data?: unknown;
    }): Promise<MiniGameAnswer & { data: any }>;
    pay(order: {
        mode: 'game';
        env: number;
        offerId: string;
        platform: string;
        buyQuantity: number;
        currencyType: string;
        zoneId: number;
    }): Promise<MiniGameAnswer>;

    readStorage(key: string): any;
    writeStorage(key: string, value: unknown): void;
    removeStorage(key: string): void;

    /** Resolves when the player closes the dialog. */
    showDialog(dialog: {
        title: string;
        content: string;
        cancel?: { text: string; color?: string };
        confirm: { text: string; color?: string };
    }): Promise<MiniGameAnswer>;
    openCustomerService?(conversation: {
        sessionFrom?: string;
        showMessageCard: boolean;
        sendMessageTitle?: string;
        sendMessagePath?: string;
        sendMessageImg?: string;
        query?: unknown;
    }): Promise<MiniGameAnswer>;
    openMiniProgram(appId: string, path: string): Promise<MiniGameAnswer>;

    share(card: ShareCard): void;
    /** Offers sharing in the runtime's own menu; `toTimeline` where the menu may also post to the timeline. */
    showShareMenu(options?: { withShareTicket?: boolean; toTimeline?: boolean }): void;
    onShare(card: () => ShareCard): void;
    onShareToTimeline?(card: () => ShareCard): void;

    /** Looks for a newer version of the game as soon as someone listens. */
    readonly updates?: {
        onChecked(fn: (hasUpdate: boolean) => void): void;
        onReady(fn: () => void): void;
        onFailed(fn: () => void): void;
        /** Starts the game anew in its new version. */
        apply(): void;
    };

    setKeepScreenOn(options: { keepScreenOn: boolean }): void;
    onShow(fn: () => void): void;
    onHide(fn: () => void): void;
    /** Lengths are page pixels. */
    readonly window?: {
        pixelRatio: number;
        statusBarHeight: number;
        screenTop: number;
        /** Where the part without notch and home bar begins and ends. */
        safeArea: { top: number; bottom: number };
    };
    readonly menuButton?: { left: number; top: number; right: number; bottom: number };
    restartMiniProgram(): void;
    exitMiniProgram(): void;
}

declare global {
    var miniGame: MiniGame | undefined;
}
