// Stands above the heroes whom the player hasn't got.
export default (
    <com w={710} h={56} opaque={false} pad={[6, 4, 6, 4]}>
        <use of="ui://公用0组件/组件_小标题" name="com_title" title="未获得" />
    </com>
);
