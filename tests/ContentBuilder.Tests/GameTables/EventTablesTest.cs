using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Tables;

namespace ContentBuilder.Tests.GameTables;

/// <summary>What screens and server take for granted about missions, achievements and events.</summary>
public sealed class EventTablesTest(BuiltTables files) : IClassFixture<BuiltTables>
{
    [Fact]
    public async Task Every_kind_of_event_is_there_and_every_reward_exists()
    {
        var tables = await Load();

        var kinds = tables.EventRepository.GetValues().Select(row => row.EventType).Concat(tables.EventChoiceGroupRepository.GetValues().Select(row => row.EventType));
        Assert.Empty(Enum.GetValues<EventType>().Except(kinds));

        IVerify[] verified =
        [
            tables.RewardRepository, tables.QuestPointRewardRepository, tables.EventPartMissionRepository,
            tables.EventMonthlyAttendanceRepository, tables.EventMonthlyAttendanceRewardRepository,
        ];
        Assert.All(verified, table => Assert.True(table.Verify(tables).Success, table.Verify(tables).Report));

        int[] rewards =
        [
            .. tables.QuestDataRepository.GetValues().Select(row => row.RewardId),
            .. tables.UserAchievementRepository.GetValues().Select(row => row.RewardId),
            .. tables.EventContentsRepository.GetValues().Select(row => row.RewardId),
            .. tables.EventWeeklyAttendanceRepository.GetValues().Select(row => row.RewardId),
            .. tables.EventPartMissionRepository.GetValues().Select(row => row.RewardId).Where(id => id != 0),
            .. tables.EventSeasonPassRepository.GetValues().Select(row => row.RewardId),
            .. tables.EventSeasonPassRewardRepository.GetValues().SelectMany(row => new[] { row.FreeRewardId, row.SeasonPassRewardId }),
            .. tables.EventTradeRepository.GetValues().Select(row => row.RewardId),
            .. tables.EventMiniGameFindWayRepository.GetValues().Select(row => row.PlayRewardId),
            .. tables.EventMiniGamePointRewardRepository.GetValues().Select(row => row.RewardId),
            .. tables.EventMiniGameRankingRewardRepository.GetValues().Select(row => row.RewardId),
        ];
        Assert.All(rewards, id => Assert.NotNull(tables.RewardRepository.Get(id)));
        Assert.All(tables.EventTradeShopRepository.GetValues(), row => Assert.NotNull(tables.ItemRepository.Get(row.ProductId)));
    }

    [Fact]
    public async Task Every_mission_with_a_guide_has_its_line()
    {
        var tables = await Load();
        var clientTables = new ClientMetaTableService(files);
        await clientTables.EventPartMissionSubRepository.LoadAsync(files, 0, CancellationToken.None);
        var lines = clientTables.EventPartMissionSubRepository.GetValues();

        Assert.Empty(tables.EventPartMissionRepository.GetValues().Select(row => row.SubDataId).Except([0, .. lines.Select(row => row.Id)]));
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
