import { ModelBehavior } from '../../ModelBehavior';

interface VersionData {
    channel: string;
    /** The picture behind the login, and "1" where the publisher has brought it. */
    bgUrl: string;
    loginBg: string;
    /** Purchases are free: for testing. */
    isGMPay(): boolean;
}

interface Notice {
    type: number;
    content: string;
}

interface DeviceInfo {
    deviceId: string;
    deviceModel: string;
    systemVersion: string;
    simulator: number;
}

/** What the publishing channel and its backstage have set. Neither has been asked yet. */
export class ModelPublicData extends ModelBehavior {
    static override readonly __cname = 'ModelPublicData';
    readonly versionData: VersionData | undefined;
    readonly deviceInfo: DeviceInfo | undefined;

    /** Asks the backstage for its announcements. */
    async getNoticeInfo(): Promise<readonly Notice[]> {
        return this.getScrollNotice();
    }
    /** Those that run across the screen. */
    getScrollNotice(): readonly Notice[] {
        return [];
    }

    /** Whether the backstage hides a feature. */
    isFuncHide(_key: string): boolean {
        return false;
    }

    /** Whether a tester may go without the tutorial. */
    isCanSkipGuide(): boolean {
        return false;
    }
}
