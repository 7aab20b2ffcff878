import { FunctionBuilding } from './_building';

export default (
    <FunctionBuilding pages={{ 研究中: ['否', '是'] }}>
        <use of="ui://功能建筑/组件_倒计时" name="timeCom" at={[-68, -70]} when="研究中=是" keep />
    </FunctionBuilding>
);
