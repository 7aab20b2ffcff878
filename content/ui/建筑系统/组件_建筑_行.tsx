import { BuildingRow } from './_parts';

// A building in any list of buildings, with a button or a number beside it.
export default (
    <BuildingRow pages={{ 右侧: ['无', '按钮', '数值'] }}>
        <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_ok" title="建造" when="右侧=按钮" />
        <text name="text_num" size={28} color="gold" align="right" w={130} when="右侧=数值">
            12.8K
        </text>
    </BuildingRow>
);
