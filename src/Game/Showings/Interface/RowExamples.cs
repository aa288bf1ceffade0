using Game.MetaTable;
using Game.Shell;
using Game.Ui.Rows;

namespace Game.Showings.Interface;

/// <summary>What the pages of rows show: the layout of each row, and records as a player would meet them.</summary>
public static partial class RowExamples
{
    public static IReadOnlyDictionary<string, Func<IEnumerable<(string Layout, IReadOnlyList<ListItem.ListItemData> Records)>>> All { get; } =
        new Dictionary<string, Func<IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)>>>
        {
            ["Rewards"] = Rewards,
            ["EventGoals"] = EventGoals,
            ["EventMissions"] = EventMissions,
            ["EventDays"] = EventDays,
            ["EventPass"] = EventPass,
            ["EventStall"] = EventStall,
            ["Guilds"] = Guilds,
            ["GuildDays"] = GuildDays,
            ["GuildRanks"] = GuildRanks,
            ["GuildRaid"] = GuildRaid,
            ["GuildWar"] = GuildWar,
            ["GuildWarRecords"] = GuildWarRecords,
            ["Market"] = Market,
            ["MarketCustomers"] = MarketCustomers,
            ["Packages"] = Packages,
            ["News"] = News,
            ["Leagues"] = Leagues,
        };

    private static MetaTableManager Tables => GameService.Instance.MetaTableManager;
}
