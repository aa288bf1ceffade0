/*
 * Plays the top honor's tournament through its endpoints: defence decks, votes, the four rounds
 * and the rewards that follow. HonorSteps brings the players through the league phase and fights
 * their rounds, while the tests move the clock on and compare standings, scores and refusals. The
 * phases follow each other on the server's clock, so a test that has passed a round cannot return
 * to it. Claims closes the main test, as it collects the rewards it checks.
 */
using LocalServer.League.Honor;
using LocalServer.League.Tournaments;
using LocalServer.Tests.Campaign;
using LocalServer.Tests.Guild;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.League.TopHonor;

namespace LocalServer.Tests.League;

/// <summary>The top honor's tournament, its cheers and its rewards, over HTTP.</summary>
public sealed class LeagueTournamentTests
{
    /// <summary>
    /// In the order in which they are played. WaitFor only goes forward, so any other order would
    /// run on into another season.
    /// </summary>
    private static readonly TopHonorState[] Rounds =
        [TopHonorState.Tournament16, TopHonorState.Tournament8, TopHonorState.Tournament4, TopHonorState.TournamentFinal];

    [Fact]
    public async Task A_player_wins_it_all_and_guild_mates_and_fans_share_in_it()
    {
        await using TestServer server = await TestServer.Start();
        // The three earn in different ways: the player by fighting, the fan by a vote and the
        // guild, and the latecomer by nothing, as he joins the guild too late.
        TestPlayer player = await server.NewCollector(), fan = await server.NewMember(), latecomer = await server.NewContender();
        await player.Join(GuildSteps.Beginners);
        await server.Qualify(player);
        await server.WaitFor(player, TopHonorState.Betting);
        // Index counts from 0, but the slots from 1.
        foreach ((int index, Deck troop) in (await player.Troops()).Take(TournamentDeckFeature.Slots).Index())
            await player.Send(LeagueApi.PutDefenceDeck, new PutDefenceDeckRequest { Slot = index + 1, DefenceDeck = troop });
        await fan.SkipTo(CampaignSteps.LastStage).Ask(LeagueApi.PutBetting, player.Id);
        // Joins the winner's guild only after the betting has begun, which must not earn him the
        // guild's reward.
        await latecomer.Join(GuildSteps.Beginners);

        foreach (TopHonorState round in Rounds)
        {
            await server.WaitFor(player, round);
            await player.WinRound();
            SelectTopHonor standing = await player.Standing();
            // Beating every deck of the opponent gives the full 1000 points and uses all attacks
            // of the round.
            Assert.Equal((true, 1000, standing.TournamentMaxCount), (standing.TournamentWin, standing.TournamentPoint, standing.TournamentCount));
            // The next round is played on a restarted server, so the progress has to survive in
            // what was saved.
            await server.Restart();
        }

        // The rewards can be claimed once the final is over and the next season takes
        // applications.
        await server.WaitFor(player, TopHonorState.Prepare);
        SelectTopHonorResponse select = await player.Ask(LeagueApi.GetTopHonorInfo);
        Assert.Equal(("Tester1", true), (select.TopHonorHistoryHall!.WinnerNickname, select.TopHonorRewardAble));
        await Claims(player, TopHonorReward.League, TopHonorReward.Tournament, TopHonorReward.Guild);
        await Claims(fan, TopHonorReward.Vote, TopHonorReward.Guild);
        await Claims(latecomer);
        TopHonorRewardInfoResponse fans = await fan.Ask(LeagueApi.GetRewardInfo);
        Assert.Equal((TournamentLevel.TournamentWin, TournamentLevel.TournamentWin, true), (fans.VoteUserLevel, fans.GuildUserLevel, fans.TournamentVoteRewarded));
    }

    [Fact]
    public async Task Two_real_players_meet_in_the_final_and_the_higher_score_wins()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer favourite = await server.NewCollector(), underdog = await server.NewCollector();
        await server.Qualify(favourite, underdog);

        // So far ahead that no made-up player comes between them: only the first two are seeded to meet last.
        favourite.Arrange(inside => HonorSeason.Now(inside.Call).League.AttacksOf(favourite.Id).First().Worth += 2000);
        // Second place, 1000 behind the favourite, puts the underdog in the other half of the
        // bracket, so that the two cannot meet before the final.
        underdog.Arrange(inside => HonorSeason.Now(inside.Call).League.AttacksOf(underdog.Id).First().Worth += 1000);
        foreach (TopHonorState round in Rounds)
        {
            await server.WaitFor(favourite, round);
            await underdog.WinRound();
            // The favourite wins the rounds before, but makes no attack in the final, which leaves
            // him there with a score of 0.
            if (round != TopHonorState.TournamentFinal) await favourite.WinRound();
        }

        TournamentUserResponse own = await favourite.Ask(LeagueApi.GetMatchInfo, favourite.Id);
        // The match info of a player lists the attacks made against him: the underdog's add up to
        // 1000, while the favourite's own score is 0.
        Assert.Equal((underdog.Id, 0, 1000), (own.AttackUserId, own.Score, own.AttackDecks!.Sum(attack => attack.Score)));
        await server.WaitFor(favourite, TopHonorState.Prepare);
        Assert.Equal(TournamentLevel.TournamentWin, (await underdog.Ask(LeagueApi.GetRewardInfo)).TournamentLevel);
        Assert.Equal(TournamentLevel.TournamentFinal, (await favourite.Ask(LeagueApi.GetRewardInfo)).TournamentLevel);
    }

    [Fact]
    public async Task Every_cell_of_a_finished_bracket_holds_one_of_the_pair_before_it()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewContender();
        // A season without a bracket is refused instead of answered with an empty one.
        await player.Refused(QvErrorCode.ECL_LEAGUE_TOURNAMENT_MATCH_NOT_FOUND, LeagueApi.GetMatchHistoryInfo, default, 4);
        foreach (TournamentHistoryRecord season in (await player.Ask(LeagueApi.GetMatchHistory)).TournamentHistoryRecords!)
        {
            TournamentHistoryInfoResponse bracket = await player.Ask(LeagueApi.GetMatchHistoryInfo, season.Season);
            // Keyed by level and position. A cell that came twice would throw here.
            var cells = bracket.TournamentMatchRecords!.ToDictionary(cell => ((int)cell.Level, cell.Position), cell => cell.UserId);

            // 16 + 8 + 4 + 2 + 1 cells make 31, and the 16 of the first level are the
            // participants.
            Assert.Equal((31, 16), (cells.Count, bracket.Participants!.DistinctBy(participant => participant.UserId).Count()));
            Assert.Equal(season.WinnerParticipant!.UserId, cells[(5, 1)]);
            // The winner of a pair moves up to half its position: cell 2 of level 3 must hold the
            // player of cell 3 or 4 of level 2. Level 1 has nothing before it.
            foreach (((int level, int position), long userId) in cells.Where(cell => cell.Key.Item1 > 1))
                Assert.Contains(userId, new[] { cells[(level - 1, (2 * position) - 1)], cells[(level - 1, 2 * position)] });
        }
    }

    [Fact]
    public async Task A_player_has_one_vote_while_the_betting_lasts()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer fan = await server.NewContender();
        TournamentStateResponse before = await fan.Ask(LeagueApi.GetMatch);
        // The list counts from 0 and the votes from 1, so these two stand at positions 3 and 9.
        long third = before.Participants![2].UserId, ninth = before.Participants[8].UserId;
        await fan.Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_TOURNAMENT_NOT_A_PARTICIPANT, LeagueApi.PutBetting, default, fan.Id);

        await fan.Ask(LeagueApi.PutBetting, third);
        // Voting for the same player again neither fails nor counts twice. The total stays one
        // above the start.
        Assert.Equal((3, before.TotalVoted + 1), Of(await fan.Ask(LeagueApi.PutBetting, third)));
        // A position of -1 means no vote. Taking it back frees the player to vote for somebody
        // else.
        Assert.Equal((-1, before.TotalVoted), Of(await fan.Ask(LeagueApi.DeleteBetting, third)));
        Assert.Equal((9, before.TotalVoted + 1), Of(await fan.Ask(LeagueApi.PutBetting, ninth)));

        await server.WaitFor(fan, TopHonorState.Tournament16);
        // Once the first round has begun the vote is fixed, and the refused removal leaves it in
        // the standing.
        await fan.Refused(QvErrorCode.ECL_LEAGUE_TOURNAMENT_BETTING_FAIL_INVALID_TIME, LeagueApi.DeleteBetting, default, ninth);
        Assert.Equal(before.Participants[8].Nickname, (await fan.Standing()).TournamentVoteNickname);

        static (int, long) Of(BettingUpdateResponse votes) => (votes.VotePosition, votes.TotalVoted);
    }

    [Fact]
    public async Task Each_deck_is_attacked_once_and_a_battle_that_is_left_keeps_its_damage()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewCollector();
        await server.Qualify(player);
        await server.WaitFor(player, TopHonorState.Betting);
        List<Deck> troops = await player.Troops();
        await player.Send(LeagueApi.PutDefenceDeck, new() { Slot = 5, DefenceDeck = troops[0] });
        // The troop already defends slot 5, and no hero may defend twice. The next line shows that
        // 5 is also the last slot.
        await player.Refused(QvErrorCode.ECL_LEAGUE_DECK_ALREADY_USED_HEROES, LeagueApi.PutDefenceDeck, new() { Slot = 1, DefenceDeck = troops[0] });
        await player.Refused(QvErrorCode.EC_INVALID_REQUEST, LeagueApi.PutDefenceDeck, new() { Slot = 6, DefenceDeck = troops[1] });
        await player.Ask(LeagueApi.DeleteDefenceDeck, 5);
        await server.WaitFor(player, TopHonorState.Tournament16);
        await player.Refused(QvErrorCode.ECL_LEAGUE_DECK_EDIT_TIME_OVER, LeagueApi.DeleteDefenceDeck, default, 1);
        // The only deck was taken back, yet slots 1 to 3 are filled when the round begins, so
        // nobody enters it without a defence.
        Assert.Equal([1, 2, 3], (await player.Ask(LeagueApi.GetDefenceDeck)).Decks!.Select(deck => deck.Slot));

        TournamentBattleRecord other = (await player.Pairing()).Other;
        TournamentPrepareRequest left = HonorSteps.AttackOn(other, 1, troops[0]), lost = HonorSteps.AttackOn(other, 2, troops[1]);
        await player.SendTwice(LeagueApi.TournamentPrepare, left);
        // Reports 90 of 100 health left in each defender. No result follows before the next
        // battle, so this is the damage that has to count.
        await player.Send(LeagueApi.TournamentUpdate, new() { TournamentLevel = 1, DefenceUserId = other.UserId, DefenceSlot = 1, DefenceHeroes = HonorSteps.Defenders(90) });
        // A second attack on the same slot is refused even with fresh heroes, and the used troop
        // is refused even for another slot.
        await player.Refused(QvErrorCode.ECL_LEAGUE_TOURNAMENT_DUPLICATE_REQEUST, LeagueApi.TournamentPrepare, HonorSteps.AttackOn(other, 1, troops[1]));
        await player.Refused(QvErrorCode.ECL_LEAGUE_DECK_ALREADY_USED_HEROES, LeagueApi.TournamentPrepare, HonorSteps.AttackOn(other, 2, troops[0]));
        await player.Send(LeagueApi.TournamentPrepare, lost);
        // A result without defenders is refused but does not close the battle, so the valid one
        // below is still accepted.
        await player.Refused(QvErrorCode.ECL_LEAGUE_TOURNAMENT_BATTLE_HERO_ERROR, LeagueApi.TournamentResult, HonorSteps.ResultOf(lost, isWon: false, []));
        await player.Send(LeagueApi.TournamentResult, HonorSteps.ResultOf(lost, isWon: false, HonorSteps.Defenders(100)));
        // Both battles are settled by now, the one by its result and the other by being left. A
        // later report of a win changes neither.
        Assert.False((await player.Send(LeagueApi.TournamentResult, HonorSteps.ResultOf(lost, isWon: true, HonorSteps.Defenders(0)))).Win);
        Assert.False((await player.Send(LeagueApi.TournamentResult, HonorSteps.ResultOf(left, isWon: true, HonorSteps.Defenders(0)))).Win);

        List<TournamentAttackDeck> made = (await player.Ask(LeagueApi.GetMatchInfo, other.UserId)).AttackDecks!;
        Assert.InRange(made[0].Score, 10, 70);
        // Two attacks with five heroes each make ten used heroes. The lost battle did no damage
        // and scores 0.
        Assert.Equal((2, 0, 10), (made.Count, made[1].Score, (await player.Ask(LeagueApi.GetAttackDeck)).UsedHeroIds!.Count));

        await server.WaitFor(player, TopHonorState.Tournament8);
        // A battle belongs to its round, so its result is refused once the next round runs.
        await player.Refused(QvErrorCode.ECL_LEAGUE_TOURNAMENT_TYPE_NOT_MATCH, LeagueApi.TournamentResult, HonorSteps.ResultOf(left, isWon: true, HonorSteps.Defenders(0)));
        SelectTopHonor beaten = await player.Standing();
        // With two weak attacks the round is lost, and the level stays at the round in which the
        // player went out.
        Assert.Equal((false, TournamentLevel.Tournament16), (beaten.TournamentWin, beaten.TournamentLevel));
    }

    /// <summary>These kinds can be claimed once each, and no others.</summary>
    private static async Task Claims(TestPlayer player, params TopHonorReward[] earned)
    {
        foreach (TopHonorReward kind in new[] { TopHonorReward.League, TopHonorReward.Vote, TopHonorReward.Tournament, TopHonorReward.Guild })
        {
            // An earned reward is collected first, so the second request meets a reward already
            // taken, while an unearned one is refused as not available.
            if (earned.Contains(kind)) Assert.NotEmpty((await player.Send(LeagueApi.GetReward, new() { TopHonorReward = kind })).Acquires!);
            int code = earned.Contains(kind) ? QvErrorCode.ECL_LEAGUE_TOURNAMENT_REWARD_ALREADY_GET : QvErrorCode.ECL_LEAGUE_TOURNAMENT_REWARD_NOT_ABLE;
            await player.Refused(code, LeagueApi.GetReward, new() { TopHonorReward = kind });
        }

        // With every earned kind collected, nothing may be left that the client would offer.
        Assert.False((await player.Ask(LeagueApi.GetTopHonorInfo)).TopHonorRewardAble);
    }
}
