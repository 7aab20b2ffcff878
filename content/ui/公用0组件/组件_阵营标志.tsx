// The sign of a force.
export default (
    <com w={72} h={72}>
        <loader name="force_icon" left={0} right={0} top={0} bottom={0} />
    </com>
);
