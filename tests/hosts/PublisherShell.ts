import { TestShell } from '#platform/host/testing/TestShell';

type Message = Record<string, any>;

/** What the publisher reads, in his order. */
const WHO = 'serverId serverName roleId roleName roleLevel roleVipLevel roleLevelReborn score';
const bill = (ofShop: string): string =>
    `${WHO} productId productName productDesc orderId orderMoney orderRemark ${ofShop}` +
    'gamePaySecret msgType currency_type cp_callback_url';
const REPORT = `${WHO} isNew isFinishNewcomer submitDataType msgType`;
const EDITIONS = {
    android: { flag: 'brastova', bridge: 'AppActivity', userType: '4', pay: bill('iapProductId serverType ') },
    ios: { flag: 'iosbrastova', bridge: 'NativeBridge', userType: '7', pay: bill('') },
};

/**
 * The application of a publisher, with his accounts and his till. He is strict: what comes in the wrong order, or lacks a
 * field, ends in an error.
 */
export class PublisherShell extends TestShell {
    readonly reports: Message[] = [];
    readonly bills: Message[] = [];
    /** The game waits for somebody to log in. */
    isAsking = false;
    private isReady = false;
    /** Somebody has been here before the test. */
    private user = '1000';

    /** `broken`: methods that fail. */
    constructor(
        system: 'android' | 'ios',
        private readonly broken: readonly string[] = [],
    ) {
        super(system, {
            initAppCustomInfo: {
                flag: EDITIONS[system].flag,
                appName: '长夜之城',
                appVersionName: '1.0.0',
                appVersionCode: 6,
            },
            getSysInfo: {
                manufacturer: 'phones',
                versionName: '1.0.0',
                versionCode: 6,
                barHeight: 0,
                androidVersion: 14,
            },
        });
    }

    override call(className: string, method: string, argument?: string): string | undefined {
        if (className !== this.edition.bridge) throw new Error(`no class ${className} here`);
        if (method === 'init') {
            this.isReady = true;
            this.tell({ msgType: 'init', isOK: true });
        } else if (method === 'login') {
            if (!this.isReady) throw new Error('a login before the start');
            this.isAsking = true;
        } else if (method === 'callNativeWithInfo') this.take(JSON.parse(argument!) as Message);
        if (this.broken.includes(method)) throw new Error(`${method} has failed`);
        return super.call(className, method, argument);
    }

    private get edition() {
        return EDITIONS[this.system];
    }
    /** Reaches his own services. The program may load only when the application is there. */
    private async ask(service: string, form: Record<string, string>): Promise<any> {
        const { Http } = await import('#framework/net/Http');
        return Http.request(`backstage/publisher/${service}`, { form });
    }

    private take(record: Message): void {
        const { msgType } = record as { msgType: string };
        if (!this.user) throw new Error(`${msgType} before anybody has logged in`);
        const fields = Object.keys(record).join(' ');
        if (fields !== (msgType === 'pay' ? this.edition.pay : REPORT))
            throw new Error(`${msgType} with other fields: ${fields}`);
        if (msgType === 'pay') this.bills.push(record);
        else this.reports.push(record);
    }

    // ---- what players do in it

    async logIn(userId: string): Promise<void> {
        const { token } = await this.ask('login', { userType: this.edition.userType, userId });
        this.isAsking = false;
        this.user = userId;
        // Some applications say it twice.
        for (let i = 0; i < 2; i++) this.tell({ msgType: 'login', isOK: true, userId, token, game_id: '7' });
    }
    cancelLogin(): void {
        this.isAsking = false;
        this.tell({ msgType: 'login', isOK: false });
    }

    /** Pays the last bill. The publisher tells the game's server, then the game. */
    async pay(): Promise<void> {
        const { orderId, orderMoney: money, cp_callback_url: url } = this.bills.at(-1)!;
        const address = String(url).split('/').at(-1)!;
        const { result } = await this.ask('pay', { address, orderId, money });
        this.tell({ msgType: 'pay', isOK: !!result });
    }

    /** By the publisher's own menu. */
    logOut(): void {
        this.user = '';
        this.tell({ msgType: 'toMenuLoginOut' });
    }
}
