// A hero's title.
export default (
    <com w={190} h={52}>
        <loader name="icon" left={0} right={0} top={0} bottom={0} />
    </com>
);
