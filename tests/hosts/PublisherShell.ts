import { TestShell } from '#platform/host/testing/TestShell';

type Message = Record<string, any>;

/** What the publisher reads, in his order. */
const WHO = 'serverId serverName roleId roleName roleLevel roleVipLevel roleLevelReborn score';
const FIELDS: Record<string, string> = {
    pay:
        `${WHO} productId productName productDesc orderId orderMoney orderRemark iapProductId serverType ` +
        'gamePaySecret msgType currency_type cp_callback_url',
    submitData: `${WHO} isNew isFinishNewcomer submitDataType msgType`,
};

/**
 * The Android application of a publisher, with his accounts and his till. He is strict: what comes in the wrong order, or
 * lacks a field, ends in an error. `ask` reaches his own services.
 */
export class PublisherShell extends TestShell {
    readonly reports: Message[] = [];
    readonly bills: Message[] = [];
    /** The game waits for somebody to log in. */
    isAsking = false;
    private isReady = false;
    /** Somebody has been here before the test. */
    private user = '1000';

    constructor(private readonly ask: (service: string, form: Record<string, string>) => Promise<any>) {
        super('android', {
            initAppCustomInfo: { flag: 'brastova', appName: '长夜之城', appVersionName: '1.0.0', appVersionCode: 6 },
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
        if (method === 'init') {
            this.isReady = true;
            this.tell({ msgType: 'init', isOK: true });
        } else if (method === 'login') {
            if (!this.isReady) throw new Error('a login before the start');
            this.isAsking = true;
        } else if (method === 'callNativeWithInfo') this.take(JSON.parse(argument!) as Message);
        return super.call(className, method, argument);
    }

    private take(record: Message): void {
        const { msgType } = record as { msgType: string };
        if (!this.user) throw new Error(`${msgType} before anybody has logged in`);
        const fields = Object.keys(record).join(' ');
        if (fields !== FIELDS[msgType]) throw new Error(`${msgType} with other fields: ${fields}`);
        if (msgType === 'pay') this.bills.push(record);
        else this.reports.push(record);
    }

    // ---- what players do in it

    async logIn(userId: string): Promise<void> {
        const { token } = await this.ask('login', { userType: '4', userId });
        this.isAsking = false;
        this.user = userId;
        this.tell({ msgType: 'login', isOK: true, userId, token, game_id: '7' });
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
