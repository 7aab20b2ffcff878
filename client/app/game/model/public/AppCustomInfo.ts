/** What the application or the page around the game tells about this build. What it leaves open, the table of editions decides. */
export class AppCustomInfo {
    appFlag? = 'def';
    /** The edition. */
    versionFlag?: string;
    sdkType?: string;
    customVersionName? = '0.0.0';
    customVersionCode? = 0;
    statusHeight? = 0;
    barHeight? = 0;
    packageName? = '';
    appName? = '';
    appVersionName? = '';
    appVersionCode? = '';
    systemName? = '';
    systemVersion? = '';
    manufacturer = '';
    deviceModel? = '';
    channel?: string;
    /** Where the channel's settings lie. */
    url?: string;
    bgUrl?: string;
    logoUrl?: string;
    webUrl = '';
    webUrlParam = '';
}
