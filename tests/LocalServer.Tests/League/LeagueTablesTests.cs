/*
 * Checks the loaded tables against each other: the two league tables verify themselves, and then
 * each reward and text id that a rank, round or tier names is looked up in its own table.
 */
using QvMetaTable;
using QvMetaTable.Interface;

namespace LocalServer.Tests.League;

/// <summary>What the screens of the league and the top honor take for granted about their tables.</summary>
public sealed class LeagueTablesTests
{
    [Fact]
    public async Task Every_rank_and_round_has_its_reward_and_its_text()
    {
        await using TestServer server = await TestServer.Start();
        MetaTableService tables = server.Tables;
        IVerify[] verified = [tables.LeagueWarRepository, tables.LeagueWarBotRepository];
        Assert.All(verified, table => Assert.True(table.Verify(tables).Success, table.Verify(tables).Report));

        // The rounds are keyed by the number of players left in them, from 16 down to 1 for the
        // winner.
        int[] rounds = [1, 2, 4, 8, 16];
        (int RewardId, string? Text)[] prizes =
        [
            .. Enumerable.Range(1, 151).Select(rank => tables.TopHonorLeagueRewardRepository.GetData(1, rank, 151)!).Select(row => (row.RewardId, row.StringIdEnter)),
            .. rounds.Select(round => tables.TopHonorTournamentRewardRepository.GetData(1, round)!).Select(row => (row.RewardId, row.StringId)),
            .. rounds.Select(round => tables.TopHonorTournamentGuildRewardRepository.GetData(1, round)!).Select(row => (row.RewardId, row.StringId)),
            .. rounds.Select(round => tables.TopHonorTournamentCheerRewardRepository.GetData(1, round)!).Select(row => (row.RewardId, row.StringId)),
            .. tables.LeagueWarRepository.GetValues().Select(row => (row.SeasonRewardId, row.StrName)),
        ];
        // A missing row already throws while the list is built. Here only the ids are left to
        // check, and the message shows the pair that leads nowhere.
        Assert.All(prizes, prize => Assert.True(tables.RewardRepository.Get(prize.RewardId) != null && tables.StringRepository.Get(prize.Text!) != null, $"{prize}"));
    }
}
