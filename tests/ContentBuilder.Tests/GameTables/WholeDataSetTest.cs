using QvCore.Custom;
using QvMetaTable;
using QvMetaTable.Repositories;

namespace ContentBuilder.Tests.GameTables;

public sealed class WholeDataSetTest(BuiltTables tables) : IClassFixture<BuiltTables>
{
    [Fact]
    public async Task Every_table_loads_and_passes_every_check()
    {
        List<string> findings = await MetaTableCheck.Run(tables, tables);
        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }

    [Fact]
    public async Task The_puzzle_knows_every_block_that_a_helper_brings()
    {
        var blocks = new BonusBlockRepository();
        await blocks.LoadAsync(tables, 1, CancellationToken.None);
        Assert.NotEmpty(blocks.GetValues());
        Assert.All(blocks.GetValues(), static row => _ = new BonusBlockCustomData(row));
    }
}
