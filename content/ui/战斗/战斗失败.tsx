import { Result } from './_result';

export default (
    <Result title="失败" end="败">
        <text size={24} color="dim" when="屏幕=高">
            先把人带回来，再想怎么赢
        </text>
        <list name="list_败因" item="ui://战斗/组件_战斗_败因" dir="column" gap={10} w={640} h={202} />
        <use of="ui://公用0组件/按钮_公用_蓝_大" name="按钮_关闭" title="确定" />
        <list name="list" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={16} w={680} h={170} />
    </Result>
);
