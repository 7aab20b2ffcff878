import { Won } from './_parts';

export default (
    <Won>
        <row gap={16} align="center">
            <use of="ui://建筑系统/组件_建筑_卡" name="组件_建筑1" />
            <image src="ui://公用0组件/符号_右" w={56} h={56} tint="amber" />
            <use of="ui://建筑系统/组件_建筑_卡" name="组件_建筑2" />
        </row>
        <row bg="title-dark" w={560} h={56} gap={8} justify="center" align="center">
            <image src="ui://公用0/图标_美元" w={40} h={40} />
            <text name="文本_收益" size={28} color="gold" outline>
                {'总收益 {income}/秒'}
            </text>
        </row>
    </Won>
);
