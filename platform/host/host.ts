interface Login {
    id: string;
    password: string;
}

declare global {
    /** Not every browser has it. */
    var PasswordCredential: (new (login: Login) => Credential) | undefined;
}

/** What the browser says of itself. Node 20 has none. */
const browser = (): Partial<Navigator> => globalThis.navigator ?? {};

/** Where the program runs, and what it may ask of that place. */
export const host = {
    /** The phone application around the page, if there is one. */
    get shell() {
        return globalThis.nativeShell;
    },

    /** Runs a method of the application that the game can do without. One that fails gives nothing. */
    tryCall(className: string, method: string, argument?: string): string | undefined {
        try {
            return host.shell?.call(className, method, argument);
        } catch (error) {
            console.warn(`${className}.${method}:`, error);
            return undefined;
        }
    },

    /** The mini-game runtime, if the program runs in it. */
    get miniGame() {
        return globalThis.miniGame;
    },

    get system(): 'android' | 'ios' | 'other' {
        const given = host.shell ?? host.miniGame;
        if (given) return given.system;
        const { userAgent = '', maxTouchPoints = 0 } = browser();
        if (userAgent.includes('Android')) return 'android';
        // A tablet of this make calls itself a desktop computer.
        return /iPhone|iPad/.test(userAgent) || (userAgent.includes('Macintosh') && maxTouchPoints > 1)
            ? 'ios'
            : 'other';
    },

    /** A phone or a tablet. */
    get isMobile(): boolean {
        return host.system !== 'other';
    },

    /** The device in its own words. */
    get device(): string {
        return browser().userAgent ?? '';
    },

    get language(): string {
        return browser().language ?? '';
    },

    /** The page's address with its parameters. */
    get address(): string {
        return globalThis.location?.href ?? '';
    },

    /** Puts a text on the clipboard. */
    async copy(text: string): Promise<void> {
        try {
            await navigator.clipboard.writeText(text);
        } catch {
            // Pages without encryption have only the old way.
            const field = document.createElement('textarea');
            field.value = text;
            document.body.append(field);
            field.select();
            document.execCommand('copy');
            field.remove();
        }
    },

    /** Offers the browser to keep a login that was right. It asks the player, and keeps it like those of other pages. */
    async keepLogin(login: Login): Promise<void> {
        const { PasswordCredential } = globalThis;
        if (PasswordCredential) await navigator.credentials.store(new PasswordCredential(login)).catch(() => {});
    },

    /** The login that the browser keeps for this page, if the player lets it tell. */
    async keptLogin(): Promise<Login | undefined> {
        if (!globalThis.PasswordCredential) return undefined;
        const options = { password: true } as CredentialRequestOptions;
        const login = await navigator.credentials.get(options).catch(() => null);
        return (login as (Credential & Login) | null) ?? undefined;
    },

    /** Opens a page beside the game. */
    open(address: string): void {
        window.open(address, '_blank', 'noopener');
    },

    restart(): void {
        if (host.miniGame) host.miniGame.restartMiniProgram();
        else location.reload();
    },

    /** Ends the game, where the place allows it. */
    exit(): void {
        if (host.miniGame) host.miniGame.exitMiniProgram();
        else window.close();
    },
};
