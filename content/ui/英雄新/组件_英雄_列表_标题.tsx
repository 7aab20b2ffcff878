// Stands above the heroes whom the player hasn't got: as wide as the list ever gets, so that nobody stands beside it.
export default (
    <com w={1422} h={56} opaque={false}>
        <use of="ui://公用0组件/组件_小标题" name="com_title" title="未获得" at={[4, 6]} />
    </com>
);
