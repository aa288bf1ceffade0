using Game.Features.Leagues;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.League;
using QvApiModels.League.TopHonor;

namespace Showings.Interface;

/// <content>The arena.</content>
public static partial class PageExamples
{
    private static Dictionary<PageId, Action<GameService>> Leagues() => new()
    {
        [PageId.LeagueSelect] = static _ => Finish(ExamplePlayer.EnterArena(ExamplePlayer.League(LeagueType.GOLD, 2, 3)).OnStartContentAsync()),
        [PageId.LeagueLobby] = static _ => Enter(ExamplePlayer.League(LeagueType.GOLD, 2, 3)),
        [PageId.TopHonorParticipate] = static _ => Finish(ContentBase.OfScene<TopHonorParticipateContent>().Show(ExamplePlayer.Entry(), ExamplePlayer.In(41))),
        [PageId.TopHonorLeague] = static _ => EnterHonour(true),
        [PageId.TopHonorReward] = static _ =>
        {
            ExamplePlayer.EnterArena(ExamplePlayer.League(LeagueType.GOLD, 2, 3), new SelectTopHonor { TopHonorState = TopHonorState.Tournament8, EndAt = ExamplePlayer.In(26), TournamentVote = true });
            Finish(ContentBase.OfScene<TopHonorRewardContent>().Show(ExamplePlayer.Honours()));
        },
        [PageId.TopHonorTournament] = static _ => Finish(ContentBase.OfScene<TopHonorTournamentContent>().Show(ExamplePlayer.Tournament(TopHonorState.Tournament8), ExamplePlayer.In(5))),
        [PageId.TopHonorBetting] = static _ => EnterBetting(true),
        [PageId.TopHonorHistoryList] = static _ => Finish(ContentBase.OfScene<TopHonorHistoryContent>().Show(ExamplePlayer.Winners())),
        [PageId.TopHonorHistory] = static _ =>
        {
            var season = ExamplePlayer.Tournament(TopHonorState.ShortFall);
            Finish(ContentBase.OfScene<TopHonorHistoryContent>().Show(
                new TournamentHistoryInfoResponse { Participants = season.Participants, TournamentMatchRecords = season.TournamentMatchRecords }, 11));
        },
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

    /// <param name="isIn">Whether the player takes part, or cheers.</param>
    internal static void EnterBetting(bool isIn)
    {
        var state = ExamplePlayer.Tournament(TopHonorState.Betting);
        if (!isIn) state.Participants![0].UserId = state.TournamentMatchRecords![0].UserId = 99;
        Finish(ContentBase.OfScene<TopHonorBettingContent>().Show(state, ExamplePlayer.In(20)));
    }

    internal static void Enter(LeagueLobby lobby) => Finish(ContentBase.OfScene<LeagueLobbyContent>().OnResLobby(lobby));
}
