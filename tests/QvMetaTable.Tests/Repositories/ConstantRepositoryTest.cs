using QvMetaTable.Repositories;

namespace QvMetaTable.Tests.Repositories;

public class ConstantRepositoryTest
{
    [Fact]
    public async Task A_constant_is_read_as_what_it_is()
    {
        var constants = new ConstantRepository();
        await constants.LoadAsync(
            new MemoryFileProvider { OtherFiles = "Id,Value\nTurns,12\nRate,1.5\nUpF2,150\nUpF3,150\nUpF4,150\nOpen,true\nName,Qv" },
            1,
            CancellationToken.None);

        Assert.Equal((12, 12f, 1.5f), (constants.GetInt("Turns"), constants.GetFloat("Turns"), constants.GetFloat("Rate")));
        Assert.Equal((1.5f, 0.15f, 0.15f), (constants.GetFloat("UpF2"), constants.GetFloat("UpF3"), constants.GetFloat("UpF4")));
        Assert.Equal(("Qv", ""), (constants.GetString("Name"), constants.GetString("Nobody")));
        Assert.Equal((true, false), (constants.GetBool("Open"), constants.GetBool("Nobody")));
        Assert.Equal("Id: Nobody", Assert.Throws<InvalidDataException>(() => constants.GetInt("Nobody")).Message);
        Assert.Throws<FormatException>(() => constants.GetInt("Rate"));
    }
}
