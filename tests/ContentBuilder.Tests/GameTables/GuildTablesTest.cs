using QvMetaTable;
using QvMetaTable.Defines;

namespace ContentBuilder.Tests.GameTables;

/// <summary>What the guild's screens and the server take for granted about the guild's tables.</summary>
public sealed class GuildTablesTest(BuiltTables files) : IClassFixture<BuiltTables>
{
    [Fact]
    public async Task Every_raid_level_has_its_reward()
    {
        var tables = new MetaTableService(files);
        await tables.LoadAsync(0);

        foreach (var phase in tables.GuildRaidBossRepository.GetValues())
        {
            int lastLevel = tables.GuildRaidBossRepository.GetData(phase.RaidBossId)!.Sum(each => each.EndLevel);
            int group = tables.GuildRaidBossListRepository.GetOrThrow(phase.RaidBossId).RewardGroupId;
            Assert.Equal(lastLevel, tables.GuildRaidRewardGroupRepository.GetGroupData(group).Count);
        }
    }

    [Fact]
    public async Task The_server_gives_war_defenders_the_health_that_the_wars_field_promises()
    {
        var (tables, clientTables) = (new MetaTableService(files), new ClientMetaTableService(files));
        await Task.WhenAll(tables.LoadAsync(0), clientTables.LoadAsync(0));
        float promised = 1 + clientTables.FieldUnitStatRateRepository.GetOrThrow(StatRateType.GuildWar).FieldUnitStatRateHp;
        Assert.Equal(promised, tables.ConstantRepository.GetFloat(ConstantKeys.GuildWarDefenceHealthRate));
    }
}
