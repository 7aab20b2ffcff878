/** How far an event of today is, and how long that lasts; for components with the pages of `STAGES`. */
export const STAGES = ['无', '预告', '进行中', '已结束'];

export const Stage = () => (
    <column w={150} gap={2} align="center" when="状态=预告|进行中|已结束">
        <text size={24} color="amber" when="状态=预告">
            预告
        </text>
        <text size={24} color="green" when="状态=进行中">
            进行中
        </text>
        <text size={24} color="dim" when="状态=已结束">
            已结束
        </text>
        <text name="文本_倒计时" size={24} color="white" align="center" self="stretch" when="状态=预告|进行中">
            01:30:00
        </text>
    </column>
);
