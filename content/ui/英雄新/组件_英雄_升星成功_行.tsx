// One figure of the soldiers, before and after.
export default (
    <com w={620} h={56} bg="inset" dir="row" pad={[0, 28, 0, 28]} align="center">
        <text name="title" size={24} color="dim" grow={1}>
            前军攻击
        </text>
        <text name="num1" size={24} align="right" w={110}>
            1083
        </text>
        <image src="ui://公用0组件/符号_右" w={30} h={30} tint="dim" />
        <text name="num2" size={24} color="green" align="right" w={110}>
            1108
        </text>
    </com>
);
