// The sign of a force.
export default (
    <com w={48} h={48}>
        <loader name="force_icon" left={0} right={0} top={0} bottom={0} />
    </com>
);
