using Game.Features.Leagues;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.League;

namespace Game.Showings.Interface;

/// <content>The arena.</content>
public static partial class PageExamples
{
    private static Dictionary<PageId, Action<GameService>> Leagues() => new()
    {
        [PageId.LeagueSelect] = static _ => Finish(ExamplePlayer.EnterArena(ExamplePlayer.League(LeagueType.GOLD, 2, 3)).OnStartContentAsync()),
        [PageId.LeagueLobby] = static _ => Enter(ExamplePlayer.League(LeagueType.GOLD, 2, 3)),
        [PageId.TopHonorParticipate] = static _ => Finish(ContentBase.OfScene<TopHonorParticipateContent>().Show(ExamplePlayer.Entry(), ExamplePlayer.In(41))),
        [PageId.TopHonorLeague] = static _ => EnterHonour(true),
        [PageId.TopHonorReward] = static _ => Finish(ContentBase.OfScene<TopHonorRewardContent>().Show(ExamplePlayer.Honours())),
        [PageId.LeagueMatching] = static game =>
        {
            var lobby = ExamplePlayer.League(LeagueType.MASTER, 1, 4);
            game.DataManager.League.SetLeagueLobby(lobby);
            game.DataManager.League.SetCurrentOpponent(lobby.Opponents![1]);
            ContentBase.OfScene<LeagueMatchingContent>().OnStartContent();
        },
    };

    internal static void EnterHonour(bool isParticipate)
    {
        ExamplePlayer.EnterArena(ExamplePlayer.League(LeagueType.GOLD, 2, 3));
        Finish(ContentBase.OfScene<TopHonorLeagueContent>().Show(ExamplePlayer.HonourLeague(), isParticipate, ExamplePlayer.In(26)));
    }

    internal static void Enter(LeagueLobby lobby) => Finish(ContentBase.OfScene<LeagueLobbyContent>().OnResLobby(lobby));
}
