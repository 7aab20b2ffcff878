// One figure of the soldiers, before and after.
export default (
    <com w={620} h={56} bg="inset" pages={{ 增加: ['否', '是'] }} dir="row" pad={[0, 28, 0, 28]} align="center">
        <text name="title" size={24} color="dim" grow={1}>
            前军攻击
        </text>
        <text name="num1" size={24} align="right" w={110}>
            1083
        </text>
        <image src="ui://公用0组件/符号_右" w={30} h={30} tint="dim" />
        <text name="num2" size={24} align="right" w={110} on={[['增加=是', { color: 'green' }]]}>
            1108
        </text>
    </com>
);
