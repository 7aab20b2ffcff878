// Who leads the front and the rear of a hero's soldiers for him; or whom he serves himself.
export default (
    <com w={750} h={580} opaque={false} pages={{ 副将: ['否', '是'] }}>
        <row pad={[14, 24, 14, 24]} gap={14} when="副将=否">
            <use of="ui://英雄新/组件_英雄_副将_位置" name="item1" />
            <use of="ui://英雄新/组件_英雄_副将_位置" name="item2" />
        </row>
        <column pad={[14, 24, 14, 24]} gap={20} align="center" when="副将=是">
            <loader name="hero_img" w={330} h={330} />
            <text name="text_tips" size={28} color="gold" align="center" wrap lineGap={10} w={600}>
                已成为石守桥前军副将
            </text>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_前往副将" />
        </column>
    </com>
);
