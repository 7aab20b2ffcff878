import { Result } from './_result';

export default (
    <Result title="胜利" isWin>
        <list name="list" item="ui://公用0组件/组件_公用_物品_名称" dir="wrap" columns={5} gap={16} w={680} h={300} />
        <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_关闭" title="确定" />
    </Result>
);
