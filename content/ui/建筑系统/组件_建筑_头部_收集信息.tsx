/** The gold that waits in a building; it is taken with a tap. */
export default (
    <com w={128} h={112} pages={{ 进度条: ['是', '否'], 特效: ['否', '是'] }} opaque={false}>
        <use of="ui://建筑系统/组件_建筑_收集_光" name="prgeff" at={[64, 44]} when="特效=是" keep />
        <use of="ui://建筑系统/按钮_收集" name="btn_collect" at={[20, 0]} />
        <row name="com_income" at={[0, 62]} w={128} h={30} justify="center" align="center">
            <text name="text_income" size={24} color="gold" outline w={128} align="center">
                12K
            </text>
        </row>
        <use of="ui://建筑系统/进度条_收集" name="prg" at={[29, 93]} when="进度条=是" keep />
    </com>
);
