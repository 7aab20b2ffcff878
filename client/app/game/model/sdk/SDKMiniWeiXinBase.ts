import { host } from '#platform/host/host';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { StartComponent } from '#app/controller/StartComponent';
import type { LocalVersionData } from '../public/LocalVersionData';
import { SDK_TYPE } from './SDKEnum';
import { SDKInterface } from './SDKInterface';

type Loader = 'loadModuleSdkMiniweixinkelmi' | 'loadModuleSdkMiniWeiXinBrastova';

/** The runtime says what became of a call in words such as "pay:fail cancel". */
export const isOfRuntime = (message: string): boolean => /^\w+:fail/.test(message);

/** What the player reads when a payment has ended without money: by himself, or by the runtime. */
export const payFault = (message: string | undefined): string =>
    message?.includes('cancel') ? FW.G_W('支付已取消') : FW.G_W('支付失败，请稍后再试');

/** A publisher in the mini-game runtime. What he brings along comes in a bundle of its own. */
export abstract class SDKMiniWeiXinBase extends SDKInterface {
    static override readonly __cname: string = 'SDKMiniWeiXinBase';

    /** Looks for a newer mini-game. Gives the reason why this one can't go on. */
    static wxCheckForUpdate(): Promise<string | undefined> {
        const game = host.miniGame!;
        const { updates } = game;
        if (!updates) {
            FW.Log.error('版本过低,小游戏无法检查更新(基础库>=1.9.90)');
            return Promise.resolve(undefined);
        }
        return new Promise((resolve) => {
            /** Acts when the player has read it, whichever button he takes. */
            const tell = async (content: string, act: () => void): Promise<void> => {
                const cancel = { text: '取消', color: '#000000' };
                const confirm = { text: '确定', color: '#576B95' };
                await game.showDialog({ title: '更新提示', content, cancel, confirm });
                act();
            };
            const fail = (error: unknown): void => FW.Log.error(error);
            updates.onChecked((hasUpdate) => {
                if (!hasUpdate) resolve(undefined);
            });
            updates.onReady(() => {
                tell('新版本已经准备好，是否重启应用?', () => updates.apply()).catch(fail);
                resolve('fail, need update');
            });
            updates.onFailed(() => {
                tell('新版本已经上线，请退出重启!', () => game.exitMiniProgram()).catch(fail);
                resolve('fail, onUpdateFailed');
            });
        });
    }

    override isHere(): boolean {
        return !!host.miniGame;
    }
    getUserType(): SDK_TYPE {
        return SDK_TYPE.MiniWeiXinBrastovaDovi;
    }
    override async initAsync(): Promise<void> {
        try {
            host.miniGame!.setKeepScreenOn({ keepScreenOn: true });
        } catch (error) {
            // One can play all the same.
            this.warn(error);
        }
    }
    init(): void {}
    override switchAccount(): void {
        DI.CtrlMgr.CtrlLogin.logInAnew();
    }

    /** What the publisher has issued for this edition. */
    protected get settings(): LocalVersionData['sdkSettings'] {
        return DI.ModelMgr.ModelPublicData.versionData!.sdkSettings;
    }
    /** Without it nobody can log in. */
    protected async loadPublisher(loader: Loader): Promise<void> {
        const { moduleMgr }: StartComponent = DI.mainccCom;
        await moduleMgr.need(() => moduleMgr[loader]());
    }
}
