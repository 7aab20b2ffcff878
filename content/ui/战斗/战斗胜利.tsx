import { Result } from './_result';

export default (
    <Result title="胜利" end="胜">
        <text name="文本_战绩" size={24} outline align="center" w={710}>
            击败6位敌将 · 损失2158名士兵 · 我方城池+1
        </text>
        <list name="list" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={16} w={710} h={170} />
        <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_关闭" title="确定" />
    </Result>
);
