// What a step adds to the hero's soldiers.
export default (
    <com
        w={132}
        h={132}
        bg="inset-dim"
        on={[['激活=是', { bg: 'inset-lit' }]]}
        pages={{ 激活: ['否', '是'], 单行: ['否', '是'] }}
    >
        <text
            name="文本_属性1"
            size={24}
            rich
            wrap
            align="center"
            left={6}
            right={6}
            top={8}
            on={[['单行=是', { top: 37 }]]}
        >
            {'前军攻击<br/>+25'}
        </text>
        <text name="文本_属性2" size={24} rich wrap align="center" left={6} right={6} top={66} when="单行=否">
            {'后军攻击<br/>+31'}
        </text>
    </com>
);
