import { Won } from './_parts';

export default (
    <Won>
        <use of="ui://建筑系统/组件_建筑_卡" name="组件_建筑" pages={{ 特效: '有' }} />
        <row bg="title-dark" w={560} h={56} gap={8} justify="center" align="center">
            <image src="ui://公用0/图标_美元" w={40} h={40} />
            <text name="文本_收益" size={28} color="gold" outline>
                {'收益 {income}/秒'}
            </text>
        </row>
    </Won>
);
