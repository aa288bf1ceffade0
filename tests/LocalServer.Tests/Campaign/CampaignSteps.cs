using LocalServer.Campaign;
using QvApiModels.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.InGameVerifier;

namespace LocalServer.Tests.Campaign;

/// <summary>What tests of battles, and of all that the campaign opens, do again and again.</summary>
internal static class CampaignSteps
{
    public const int FirstStage = 2000001;
    public const int LastStage = 2000120;

    /// <summary>Puts the player behind a stage, without its rewards. Behind the last one, everything is open.</summary>
    public static TestPlayer SkipTo(this TestPlayer player, int clearedStageId)
    {
        player.Arrange(inside => inside.State<CampaignState>().ClearedStageId = clearedStageId);
        return player;
    }

    /// <summary>The slot ids of the heroes that the player began with.</summary>
    public static List<long> Troop(this TestPlayer player) => player.Look(inside => inside.Heroes.All.Take(5).Select(hero => hero.Id).ToList());

    public static async Task<StageClearResponse> WinStage(this TestPlayer player, int stageId)
    {
        var deck = new Deck { HeroIds = player.Troop() };
        await player.Send(CampaignApi.PrepareStage, new StagePrepareRequest { StageId = stageId, Deck = deck });
        player.FightOn();
        return await player.Send(CampaignApi.ClearStage, new StageClearRequest { StageId = stageId, Deck = deck });
    }

    public static InGameVerificationLog LogOf(int turns) => new()
    {
        Steps = [.. Enumerable.Range(0, turns).Select(_ => new InGameStep { CommandType = InputCommandType.SwapBlock, Value1 = 1, Value2 = 2 })],
    };
}
