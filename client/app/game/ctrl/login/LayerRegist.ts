/*
 * Draws the screen where a role is made and sends the choice to the server. The recommended force
 * and the pictures are fetched first, because init already draws with them; after that the current
 * force is the state from which updateView redraws the details. One creation runs at a time, and
 * success starts the game through GameStateRunning before the screen unloads. Closing goes back to
 * the login state instead.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { fetchTutorial } from '#app/ahead';
import { DI } from '#app/controller/DI';
import { LONGEST_NAME } from '#app/game/model/player/roleRules';
import { GameStateRunning } from '#app/game/state/GameStateRunning';
import { fullScreenPicture } from '#app/utils/fullScreenPicture';
import { FrontScene } from './FrontScene';
import { GameSceneProxy } from '#app/game/uiBase/GameSceneProxy';
import { LayerLogin } from './LayerLogin';

/** One of its own stands for each force. */
const FORCES = new Map([
    [1, '英雄_scout.png'],
    [2, '英雄_secretary.png'],
    [3, '英雄_commander.png'],
]);
const BACKGROUND = '城市_背景.jpg';

/** A new player chooses a name and a force, and enters with them. */
export class LayerRegist extends FrontScene.of('ui://创建角色/组件_创建角色') {
    static override readonly __cname = 'LayerRegist';
    declare proxy: GameSceneProxy;
    private force = 1;
    private recommended = 1;
    private isCreating = false;

    override async initAsync(): Promise<void> {
        const { ModelLogin } = DI.ModelMgr;
        // Only the first result is kept. The pictures and the force table are loaded here because
        // init and updateView use them without waiting; one rejection rejects the whole wait.
        const [recommended] = await Promise.all([
            ModelLogin.getRecommendForce(),
            ...[fullScreenPicture(BACKGROUND), ...FORCES.values()].map((file) => ResourceMgr.load(file)),
            DI.Ref.RefMgrforce.preloadRef(),
        ]);
        // The recommended force starts out chosen, so it has to be a key of FORCES and an id in
        // the force table: updateView looks it up in both without a fallback.
        this.force = this.recommended = recommended;
    }

    override init(): void {
        const { com } = this;
        this.drawBackground();
        for (const id of FORCES.keys()) {
            const flag = com.tm(`按钮_阵营_${id}`);
            flag.setSelectedPage('推荐', id === this.recommended ? '是' : '否');
            flag.setClick(() => this.chooseForce(id), this);
        }
        com.tm('文本_名字').maxLength = LONGEST_NAME;
        com.tm('按钮_随机').setClick(this.updateName, this);
        com.tm('按钮_创建').setClick(this.onClickEnter, this);
        com.tm('btn_close').setClick(this.onClickClose, this);
        this.updateView();
        void this.updateName();
        void fetchTutorial();
    }

    override onViewResize(): void {
        super.onViewResize();
        this.drawBackground();
    }
    private drawBackground(): void {
        this.com.tm('bg').url = ResourceMgr.handlePath(fullScreenPicture(BACKGROUND));
    }

    private chooseForce(id: number): void {
        this.force = id;
        this.updateView();
    }

    /**
     * With 2 recommended and 3 tapped, page 阵营 becomes '3', 推荐 becomes '否' and the picture is
     * 英雄_commander.png.
     */
    updateView(): void {
        const { com, force } = this;
        const { name, desc, reward } = DI.Ref.RefMgrforce.getRef('id', force)!;
        com.setSelectedPage('阵营', String(force));
        com.setSelectedPage('推荐', force === this.recommended ? '是' : '否');
        com.tm('人物').url = ResourceMgr.handlePath(FORCES.get(force)!);
        com.tmt('t0').play();
        com.tm('文本_阵营名').text = name;
        com.tm('text_desc').text = desc;
        com.tm('text_reward').text = String(reward[0]?.number ?? '');
    }

    async updateName(): Promise<void> {
        const name = await DI.ModelMgr.ModelLogin.getRandomName(1);
        // The screen may have closed during the request, and an empty answer leaves the name that
        // is there.
        if (name && this.isValid) this.com.tm('文本_名字').text = name;
    }

    async onClickEnter(): Promise<void> {
        const { ModelLogin, ModelServer } = DI.ModelMgr;
        const name: string = this.com.tm('文本_名字').text.trim();
        if (!name) return DI.showTip(FW.G_W('名字不能为空'));
        if (this.isCreating) return;
        // Set before the first await, so a second tap can't send another request; it stays set
        // through the playerLogin check as well.
        this.isCreating = true;
        DI.submitCollect('create_role');
        const { rsp, errMsg } = await ModelLogin.playerRegist(name, this.force, 1, this.force === this.recommended);
        // The role may be there all the same: only the answer was lost.
        const isMade = rsp ? rsp.status === 0 : (await ModelLogin.playerLogin()).rsp?.status === 0;
        this.isCreating = false;
        if (!this.isValid) return;
        // A timeout gets the general text, since errMsg would show the bare word 'timeout'.
        if (!isMade) return DI.showTip(errMsg && errMsg !== 'timeout' ? errMsg : FW.G_W('创建角色失败，请重试'));
        // Without an answer to playerRegist the time is 0, even if playerLogin has found the role.
        const { registerTime = 0 } = rsp ?? {};
        this.log('playerRegist角色注册时间', registerTime);
        // Drops the role list held so far; until it is set again, PanelServer reads it as empty.
        ModelServer.tlRoleInfo = undefined;
        ModelLogin.isCreateRoleKey = true;
        ModelLogin.createRoleTime = registerTime;
        void GameStateRunning.entenGame();
        // Nothing comes back from behind it.
        this.proxy.unload(true);
    }

    onClickClose(): void {
        if (!DI.SDKMgr.getSDK().isNeedClearAccountWhenSwitch()) {
            DI.ModelMgr.ModelAccount.setUserInfo(null);
            LayerLogin.FirstOpen = true;
        }
        DI.submitCollect('click_close_regist');
        DI.GameStateMgr.switchToLogin();
    }
}

export const Regist = GameSceneProxy.of('Regist', LayerRegist);
