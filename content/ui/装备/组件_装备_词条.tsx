// A line of what a piece brings, or the headline over such lines.
export default (
    <com w={596} h={44} dir="row" align="center" pages={{ 类型: ['词条', '标题'] }}>
        <box bg="title" left={0} right={0} top={0} bottom={0} when="类型=标题" />
        <text name="title" size={24} rich left={20} right={20} top={7} on={[['类型=标题', { color: 'gold' }]]}>
            前军攻击+2%
        </text>
    </com>
);
