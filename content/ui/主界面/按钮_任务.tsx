// The season pass's next task.
export default (
    <button
        h={88}
        sound="dianji1"
        dir="row"
        align="center"
        pad={[0, 30, 0, 12]}
        gap={12}
        pages={{ 完成: ['否', '是'] }}
    >
        <image src="ui://公用皮肤/soft" left={-120} right={-60} top={-12} bottom={-12} />
        <box w={36} h={36}>
            <image src="ui://主界面/功能_战令" at={[2, 2]} w={32} h={32} when="完成=否" />
            <image src="ui://公用皮肤/ready" at={[0, 0]} w={36} h={36} when="完成=是" />
            <image src="ui://主界面/完成" at={[5, 5]} w={26} h={26} when="完成=是" />
        </box>
        <text name="title" size={24} color="white" maxW={310} outline>
            提升3名英雄的等级
        </text>
    </button>
);
