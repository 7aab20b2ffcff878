import { FunctionBuilding } from './_building';

export default (
    <FunctionBuilding pages={{ 倒计时: ['无', '有'] }}>
        <use of="ui://功能建筑/组件_倒计时" name="组件_倒计时" at={[-68, -70]} when="倒计时=有" keep />
    </FunctionBuilding>
);
