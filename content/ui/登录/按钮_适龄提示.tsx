// The age from which on the game may be played, as the rules for games want it to be seen.
export default (
    <button w={82} h={106} align="center" pad={4} gap={4} justify="center">
        <box bg="panel-light" left={0} right={0} top={0} bottom={0} />
        <text size={36} color="gold" outline>
            12+
        </text>
        <text size={24} color="white">
            适龄提示
        </text>
    </button>
);
