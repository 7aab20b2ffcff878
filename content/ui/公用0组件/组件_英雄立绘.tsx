// The large picture of a hero.
export default (
    <com w={600} h={720}>
        <loader name="icon" left={0} right={0} top={0} bottom={0} />
    </com>
);
