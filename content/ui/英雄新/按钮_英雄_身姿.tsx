// The hero as he fights; a tap makes him strike.
export default (
    <button w={230} h={196}>
        <image src="ui://公用皮肤/glow" at={[25, 40]} w={180} h={150} alpha={0.4} />
        <use of="ui://公用节点/节点" name="node" at={[115, 128]} />
    </button>
);
