// The season pass's next task.
export default (
    <button w={380} h={44} bg="shade" sound="dianji1" dir="row" align="center" pad={[0, 14, 0, 14]} gap={10}>
        <image src="ui://主界面/功能_战令" w={36} h={36} />
        <text name="title" size={24} grow={1}>
            提升3名英雄的等级
        </text>
    </button>
);
