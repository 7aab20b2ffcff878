/** The kinds of publishers by the numbers under which servers know them. */
export enum SDK_TYPE {
    Dremo = 0,
    Sarnika = 1,
    TolvaAndroid = 2,
    TolvaIOS = 3,
    BrastovaAndroid = 4,
    MerunSDKAndroid = 5,
    KelmiSDKAndroid = 6,
    BrastovaIOS = 7,
    MiniWeiXinBrastovaDovi = 8,
    MiniWeiXinKelmiKavo = 9,
    KelmiSDKIOS = 10,
    SDKIOS = 11,
}

/** What publishers want to hear about a role. */
export type SubmitDataUserInfoType = 'createRole' | 'enterServer' | 'levelUp' | 'changeName' | 'exitServer';

/** The classes of the application around the game whose methods the game calls. */
export const NATIVE_CLASS = { android: 'AppActivity', ios: 'NativeBridge' } as const;
