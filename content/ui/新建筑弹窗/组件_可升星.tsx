export default (
    <com w={0} h={0}>
        <image src="icon:star-swirl" w={30} h={30} at={[4, -16]} tint="gold" />
    </com>
);
