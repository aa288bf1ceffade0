using Game.Data;
using Game.Features.Decks;
using Game.Features.GuildWars;
using Game.Shell;
using Game.Ui;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild.War;
using QvMetaTable.Defines;

namespace Showings.Interface;

/// <summary>All that the guild's war and its duels can look like, without a server.</summary>
internal static class WarExamples
{
    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["WarMatching"] = static _ => Open(WarState.Matching),
        ["WarWaiting"] = static _ => Open(WarState.Waiting),
        ["WarLast"] = static _ => Open(WarState.DuringWar, minutesLeft: 12),
        ["WarOver"] = static _ => Open(WarState.EndWar),
        ["WarAlone"] = static _ => Open(WarState.ShortFall, isParticipant: false),
        ["WarNight"] = static _ => OpenField(isParticipant: false, minutesLeft: 12),
        ["WarTeam"] = static game => SetUpTeam(game, GuildDataManager.WarDeckSetupMode.EditMode),
        ["WarAttack"] = static game => SetUpTeam(game, GuildDataManager.WarDeckSetupMode.DeckSetupMode),
        ["WarResultLost"] = static _ => GuildWarContent.ShowResult(ExamplePlayer.WarResult(false)),
        ["WarOwnDefence"] = static _ => ShowDefence(isOwn: true),
        ["DuelDefence"] = static _ =>
        {
            var defence = ContentBase.OfScene<GuildWarDefenseInfoContent>();
            defence.SetDataGuildDuel(ExamplePlayer.Duelist, static () => Task.CompletedTask);
            defence.OnStartContent();
        },
        ["DuelNobody"] = static _ => PageExamples.Finish(ExamplePlayer.FillDuel(0).OpenPageAsync()),
        ["DuelTroop"] = static game =>
        {
            var guild = game.DataManager.Guild;
            ExamplePlayer.FillDuel();
            guild.SetSelectGuildDuelUser(ExamplePlayer.Duelist);
            guild.SetDuelDeckSetupMode(DuelDeckSetupMode.DeckSetupMode);
            game.DataManager.GameMode.SetGameMode(GameMode.GuildDuel);
            PageExamples.Finish(ContentBase.OfScene<DeckSetupContent>().OnStartContentAsync());
        },
    };

    internal static void Open(WarState state, bool isParticipant = true, int minutesLeft = 31 * 60)
    {
        ExamplePlayer.FillWar(state, isParticipant, minutesLeft);
        PageExamples.Finish(ContentBase.OfScene<GuildWarContent>().OpenPageAsync());
    }

    internal static void OpenField(bool isParticipant = true, int minutesLeft = 31 * 60)
    {
        ExamplePlayer.FillWar(WarState.DuringWar, isParticipant, minutesLeft);
        var field = ContentBase.OfScene<GuildWarBattleFieldContent>();
        field.SetData();
        PageExamples.Finish(field.OpenPageAsync());
    }

    private static void SetUpTeam(GameService game, GuildDataManager.WarDeckSetupMode mode)
    {
        var field = ExamplePlayer.FillWar(WarState.DuringWar);
        game.DataManager.Guild.WarCurrentOpponentUserId = field.OpponentMemberStates![3].UserId;
        game.DataManager.Guild.SetWarDeckSetupMode(mode);
        game.DataManager.GameMode.SetGameMode(GameMode.GuildWar);
        PageExamples.Finish(ContentBase.OfScene<DeckSetupContent>().OnStartContentAsync());
    }

    internal static void ShowDefence(bool isOwn)
    {
        var field = ExamplePlayer.FillWar(WarState.DuringWar);
        var defence = ContentBase.OfScene<GuildWarDefenseInfoContent>();
        defence.SetData(new GuildWarMemberState.MemberStateData((isOwn ? field.PlayerMemberStates : field.OpponentMemberStates)![3], isOwn, 3), 1, 2, true, static () => { });
        defence.OnStartContent();
    }
}
