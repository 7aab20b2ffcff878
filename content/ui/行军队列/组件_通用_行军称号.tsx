/** The title that a hero wears, over his march. */
export default (
    <com w={150} h={150}>
        <use of="ui://公用节点/节点" name="pos_title" at={[75, 0]} />
    </com>
);
