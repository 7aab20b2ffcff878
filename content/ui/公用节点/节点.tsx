// An empty place that code fills.
export default <com w={0} h={0} />;
