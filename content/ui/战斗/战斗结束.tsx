import { Result } from './_result';

/** Nobody knows who has won. */
export default (
    <Result title="结束">
        <row gap={40}>
            <use of="ui://公用0组件/按钮_公用_蓝_大" name="按钮_回放" title="回放" />
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_关闭" title="离开" />
        </row>
    </Result>
);
