using LocalServer.Tests.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.League;

namespace LocalServer.Tests.League;

/// <summary>What tests of the league do again and again.</summary>
internal static class LeagueSteps
{
    public static readonly DateTimeOffset Monday = new(2027, 3, 8, 9, 0, 0, TimeSpan.Zero);

    public static async Task<TestPlayer> NewContender(this TestServer server) => (await server.NewPlayer()).SkipTo(CampaignSteps.LastStage);

    /// <summary>Raises all heroes alike until the best five have this power.</summary>
    public static void TrainTo(this TestPlayer player, int power) => player.Arrange(inside =>
    {
        while (inside.Heroes.Power < power)
        {
            foreach (var hero in inside.Heroes.All) hero.Level++;
            inside.Heroes.Refresh();
        }
    });

    public static Task<LeagueLobby> Lobby(this TestPlayer player) => player.Ask(LeagueApi.GetLobbyV2, Guid.NewGuid());

    /// <summary>Against the opponent whom the deck setup would show.</summary>
    public static async Task<LeaguePrepareRequest> Challenge(this TestPlayer player) => new()
    {
        OpponentId = (await player.Ask(LeagueApi.GetMatchedInfo)).Opponents![0].Id,
        Deck = new Deck { HeroIds = player.Troop() },
    };

    public static async Task<long> BeginMatch(this TestPlayer player) => (await player.Send(LeagueApi.LeaguePrepare, await player.Challenge())).OpponentId;

    public static LeagueResultRequest Report(long matchId, bool isWon) =>
        new() { OpponentId = matchId, HasWin = isWon, InGameVerificationLog = CampaignSteps.LogOf(isWon ? 9 : 0) };

    /// <summary>Plays a match for each outcome, and returns the last answer.</summary>
    public static async Task<ChallengeResultResponse> Fight(this TestPlayer player, params bool[] outcomes)
    {
        ChallengeResultResponse? result = null;
        foreach (bool isWon in outcomes)
        {
            long matchId = await player.BeginMatch();
            player.FightOn();
            result = await player.Send(LeagueApi.LeagueResult, Report(matchId, isWon));
        }

        return result!;
    }
}
