import { Costs, Operation } from './_operation';

// Makes a piece stronger by a level.
export default (
    <Operation pages={{ c_状态: ['可强化', '满级'] }} top="满级" hasProgress>
        <column gap={16} when="c_状态=可强化">
            <Costs />
            <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_strengthen" title="强化" w={270} self="center" />
            <box h={16} />
        </column>
    </Operation>
);
