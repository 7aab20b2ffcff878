// Where the glow of a suit stands: code puts it in, at the feet.
export default (
    <com w={2} h={2} opaque={false}>
        <use of="ui://公用节点/节点" name="effect_node" at={[0, 0]} />
    </com>
);
