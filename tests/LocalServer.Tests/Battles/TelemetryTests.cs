/*
 * Checks how the logs that clients send with their battles become the records in a player's
 * profile. Three kinds of battle feed the same two records: the combo keeps its highest value, and
 * the blocks are added up.
 */
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.LogMq.Common.ClientLog;
using QvApiModels.Logs.ClientLog;

namespace LocalServer.Tests.Battles;

public sealed class TelemetryTests
{
    [Fact]
    public async Task A_profile_tells_of_the_best_combo_and_of_all_blocks()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer(), other = await server.NewPlayer();
        Assert.Equal((null, null), await Records());

        await player.Send(CampaignApi.ClientCampaignWave, new() { LogUpdate = Board(blocks: 40, combo: 7) });
        await player.Send(GuildApi.ClientGuildRaidResult, new() { LogUpdate = Board(blocks: 25, combo: 3) });
        await player.Send(LeagueApi.ClientLeagueUpdate, new() { LogUpdate = Board(blocks: -5, combo: -1) });

        // The blocks are 40 + 25 = 65 and the best combo is 7. The negative report changes
        // neither.
        Assert.Equal((7, 65), await Records());

        await player.Send(CampaignApi.ClientCampaignResult, new() { LogUpdate = Board(int.MaxValue, int.MaxValue) });
        // One report counts for at most 999 in combo and 10,000 in blocks, so the sum is 65 +
        // 10,000 and cannot overflow.
        Assert.Equal((999, 10_065), await Records());

        // The other player asks, so the records are seen as a stranger sees them.
        async Task<(int? Combo, int? Blocks)> Records()
        {
            Dictionary<string, UserLog> records = (await other.Ask(MemberApi.GetUserProfile, player.Id)).Profile!.TypeToUserLog!;
            return (records["BlockCombo"].NumVal1, records["BlockDestruction"].NumVal1);
        }
    }

    private static LogUpdate Board(int blocks, int combo) => new() { Common = new UpdateCommon { RemoveBlockCount = blocks, MaxComboCount = combo } };
}
