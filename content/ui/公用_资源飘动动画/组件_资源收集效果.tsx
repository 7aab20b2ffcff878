// Tells code where the main screen counts gold and diamonds.
export default (
    <com w={750} h={1334} opaque={false}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <box name="组件_金币位置" w={0} h={0} at={[32, 26]} />
        <box name="组件_钻石位置" w={0} h={0} at={[584, 26]} />
    </com>
);
