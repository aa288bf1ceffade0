using Game.MetaTable;
using Game.Shell;
using Game.Ui.Rows;

namespace Showings.Interface;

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
            ["EventRanks"] = EventRanks,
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
            ["HeroCards"] = HeroCards,
            ["HeroThings"] = HeroThings,
            ["Helpers"] = Helpers,
            ["Items"] = Items,
            ["AdventRanking"] = AdventRanking,
            ["Expeditions"] = Expeditions,
            ["ExpeditionThings"] = ExpeditionThings,
            ["Fates"] = Fates,
            ["Tower"] = Tower,
            ["Attendance"] = Attendance,
            ["Chats"] = Chats,
            ["AdventLobby"] = AdventLobby,
        };

    private static MetaTableManager Tables => GameService.Instance.MetaTableManager;
}
