// Puts the president to the vote.
export default (
    <button w={104} h={104} gap={2} align="center" justify="center">
        <box bg="btn-round" w={68} h={68} align="center" justify="center">
            <image src="icon:banging-gavel" w={42} h={42} tint="amber" />
        </box>
        <text size={24} outline align="center" self="stretch">
            弹劾
        </text>
        <use of="ui://公用0组件/组件_红点" name="redPoint" right={6} top={0} hidden />
    </button>
);
