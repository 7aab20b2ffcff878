// Turns a setting on or off.
export default (
    <button w={104} h={48} mode="check" selectedBy="状态" pages={{ 状态: ['关', '开'] }}>
        <box bg="track" left={0} right={0} top={4} bottom={4} on={[['状态=开', { bg: 'fill-green' }]]} />
        <box bg="btn-round" w={48} h={48} at={[0, 0]} on={[['状态=开', { at: [56, 0] }]]} />
    </button>
);
