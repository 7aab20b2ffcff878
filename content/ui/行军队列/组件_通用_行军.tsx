/** Somebody on the march. He stands on the middle of the lower edge. */
export default (
    <com w={150} h={150} pages={{ 行军方向: ['N', 'S', 'E', 'W'] }}>
        <use of="ui://公用节点/节点" name="节点_士兵" at={[75, 120]} />
        <use of="ui://行军队列/组件_行军_信息" name="heroInfo" at={[0, 18]} />
    </com>
);
