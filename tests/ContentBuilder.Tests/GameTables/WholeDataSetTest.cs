using QvMetaTable;

namespace ContentBuilder.Tests.GameTables;

public sealed class WholeDataSetTest(BuiltTables tables) : IClassFixture<BuiltTables>
{
    [Fact]
    public async Task Every_table_loads_and_passes_every_check()
    {
        List<string> findings = await MetaTableCheck.Run(tables, tables);
        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }
}
