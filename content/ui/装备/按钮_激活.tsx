// A star that is lit once it has been reached.
export default (
    <button w={32} h={32} mode="check" selectedBy="选中" pages={{ 选中: ['否', '是'] }}>
        <image src="ui://公用0组件/星_空" at={[0, 0]} w={32} h={32} />
        <image src="ui://公用0组件/星" tint="gold" at={[0, 0]} w={32} h={32} when="选中=是" />
    </button>
);
