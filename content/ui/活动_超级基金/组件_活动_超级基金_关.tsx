import { Badge } from '../公用0组件/_button';

// What a section of the defence line brings.
export default (
    <com
        w={165}
        h={212}
        bg="inset"
        pages={{ 已领取: ['否', '是'], 红点: ['无', '有'] }}
        on={[['红点=有', { bg: 'inset-lit' }]]}
    >
        <text name="文本_天数" size={24} color="gold" align="center" left={6} right={6} top={12}>
            {'第{stage}关'}
        </text>
        <use of="ui://公用0组件/组件_公用_物品" name="com_item" at={[22, 44]} on={[['已领取=是', { alpha: 0.45 }]]} />
        <text size={24} color="green" align="center" left={6} right={6} bottom={12} when="已领取=是">
            已领取
        </text>
        <text size={24} align="center" left={6} right={6} bottom={12} when="红点=有">
            点击领取
        </text>
        <Badge right={4} top={4} />
    </com>
);
