/** Who has fought, and how many soldiers he has left. */
export default (
    <com w={138} h={46}>
        <text name="文本_名字" size={24} outline align="center" at={[0, 0]} w={138}>
            祝拔萃
        </text>
        <use of="ui://战斗/进度条_兵力" name="组件_进度条" at={[9, 36]} w={120} />
    </com>
);
