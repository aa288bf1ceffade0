using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace ContentBuilder.Tests.GameTables;

/// <summary>What screens and server take for granted about missions, achievements and events.</summary>
public sealed class EventTablesTest(BuiltTables files) : IClassFixture<BuiltTables>
{
    [Fact]
    public async Task Every_kind_of_event_is_there()
    {
        var tables = await Load();

        var kinds = tables.EventRepository.GetValues().Select(row => row.EventType).Concat(tables.EventChoiceGroupRepository.GetValues().Select(row => row.EventType));
        Assert.Empty(Enum.GetValues<EventType>().Except(kinds));
    }

    [Fact]
    public async Task Every_part_ends_with_a_goal_that_counts_all_of_it()
    {
        var tables = await Load();

        foreach (var part in tables.EventPartMissionRepository.GetValues().GroupBy(row => (row.GroupNum, row.PartGroupNum)))
        {
            EventPartMissionData own = part.Last();
            Assert.Equal(QuestObject.PartGroupQuest, own.QuestObject);
            Assert.Equal(part.Count() > 1 ? part.Count() - 1 : own.PartGroupNum - 1, own.QuestObjectValue);
        }
    }

    private async Task<MetaTableService> Load()
    {
        var tables = new MetaTableService(files);
        await tables.LoadAsync(0);
        return tables;
    }
}
