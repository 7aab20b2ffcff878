/** A screen with `TakeAll` has these pages. */
export const READY = { 一键领取: ['无', '有'] };

/** Takes everything that is ready in a list: `followTakeAll` shows it as long as there is something. */
export const TakeAll = ({ when = '一键领取=有' }: { when?: `一键领取=有 & ${string}=${string}` | '一键领取=有' }) => (
    <row self="stretch" h={88} justify="center" when={when}>
        <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_takeAll" title="一键领取" w={360} />
    </row>
);
