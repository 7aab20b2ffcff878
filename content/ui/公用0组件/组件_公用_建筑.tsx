// A building with its name.
export default (
    <com w={220} h={250} bg="inset" opaque={false}>
        <loader name="icon_quality" src="ui://公用皮肤/q-empty" fit="stretch" at={[10, 10]} w={200} h={196} />
        <loader name="icon" at={[14, 10]} w={192} h={192} />
        <use of="ui://公用节点/节点" name="节点_品质特效" at={[0, 0]} />
        <text name="text_name" size={24} align="center" left={8} right={8} bottom={9} />
    </com>
);
