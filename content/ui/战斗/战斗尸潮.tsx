import { Result } from './_result';

/** How many waves of an invasion were beaten. */
export default (
    <Result title="结束" end="胜">
        <text name="文本_波数" size={44} color="gold" outline>
            {'击退{num}波尸潮'}
        </text>
        <text size={24} color="dim">
            每一波都算数，回去领奖励
        </text>
        <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_关闭" title="确定" />
    </Result>
);
