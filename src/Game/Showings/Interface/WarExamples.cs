using Game.Features.GuildWars;
using Game.Shell;
using Game.Ui;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild.War;

namespace Game.Showings.Interface;

/// <summary>All that the guild's war can look like, without a server.</summary>
internal static class WarExamples
{
    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["WarOwnDefence"] = static _ => ShowDefence(isOwn: true),
        ["DuelDefence"] = static _ =>
        {
            var defence = ContentBase.OfScene<GuildWarDefenseInfoContent>();
            defence.SetDataGuildDuel(ExamplePlayer.Duelist, static () => Task.CompletedTask);
            defence.OnStartContent();
        },
    };

    internal static void ShowDefence(bool isOwn)
    {
        var field = ExamplePlayer.FillWar(WarState.DuringWar);
        var defence = ContentBase.OfScene<GuildWarDefenseInfoContent>();
        defence.SetData(new GuildWarMemberState.MemberStateData((isOwn ? field.PlayerMemberStates : field.OpponentMemberStates)![3], isOwn, 3), 1, 2, true, static () => { });
        defence.OnStartContent();
    }
}
