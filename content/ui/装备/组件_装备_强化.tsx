import { Operation } from './_operation';

// Strengthens a piece by a level.
export default (
    <Operation pages={{ c_状态: ['可强化', '满级'] }} top="满级" hasProgress>
        <column gap={16} when="c_状态=可强化">
            <use of="ui://装备/组件_装备_消耗" name="com_cost" />
            <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_strengthen" title="强化" w={270} self="center" />
        </column>
    </Operation>
);
