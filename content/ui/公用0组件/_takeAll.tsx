import type { Elements } from '#tools/ui/markup';

/** A screen with `TakeAll` has these pages. */
export const READY = { 一键领取: ['无', '有'] };

interface TakeAllOptions {
    when?: `一键领取=有 & ${string}=${string}` | '一键领取=有';
    /** Its place on some pages. */
    on?: Elements['row']['on'];
}

/** Takes everything that is ready in a list: `followTakeAll` shows it as long as there is something. */
export const TakeAll = ({ when = '一键领取=有', on }: TakeAllOptions) => (
    <row self="stretch" h={88} justify="center" when={when} on={on}>
        <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_takeAll" title="一键领取" w={360} />
    </row>
);
