/*
 * Checks the league and the tournament of honour, held in Managers.League and Managers.TopHonor,
 * together with what they pass on to heroes, keys, inventory and badges. The tests set server
 * responses and read the texts, opponents, teams and times derived from them. Most start from a
 * missing or empty state, because the lobby may ask before the server has answered. Teams are sent
 * as hero slot ids but looked up by unit id, so the player's heroes must be set before the teams.
 */
using Game.Data;
using Game.Services.Texts;
using QvApiModels.Common;
using QvApiModels.Hero;
using QvApiModels.Inventory;
using QvApiModels.League;
using QvApiModels.League.TopHonor;
using Deck = QvApiModels.League.Deck;

namespace Game.Tests.Data;

public sealed class LeagueDataTest : DataTest
{
    private static LeagueDataManager League => Managers.League;

    private static TopHonorDataManager Honor => Managers.TopHonor;

    /// <summary>
    /// The rest period comes before everything else. Then three wins of the three needed for
    /// promotion end the challenges in GOLD, but not in MASTER. Otherwise the text is what remains
    /// of the free amount, here 1/5.
    /// </summary>
    [Theory]
    [InlineData(LeagueType.GOLD, 3, false, "Arena_Complete")]
    [InlineData(LeagueType.GOLD, 2, false, "1/5")]
    [InlineData(LeagueType.MASTER, 3, false, "1/5")]
    [InlineData(LeagueType.GOLD, 3, true, "League_Lobby_RestPeriod")]
    public void The_lobby_says_how_many_challenges_are_left(LeagueType league, int wins, bool rests, string expected)
    {
        // Before a lobby has been received there is no text, and no error either.
        Assert.Equal("", League.GetLeagueCount());
        League.SetLeagueLobby(new()
        {
            LeagueUser = new() { LeagueType = league, WinCount = wins, RemainChallengeCount = 1 },
            PromotionWinCount = 3,
            FreeChallengeAmount = 5,
            Season = new() { IsSeasonRestPeriod = rests },
        });
        // The expectation may be a text key or a finished text: one such as 1/5 is no key and
        // comes back unchanged.
        Assert.Equal(LocalText.GetString(expected), League.GetLeagueCount());
    }

    /// <summary>Five heroes open a battle, each of them once.</summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(1, 0, false)]
    [InlineData(0, 1, false)]
    public void A_key_of_honour_is_offered_only_where_it_opens_something(int keys, int haveFought, bool isOffered)
    {
        // Even without a response the league data, and with it the id of the key, must be
        // available.
        Honor.SetSelectResponse(null);
        int key = Honor.LeagueData!.CostId;
        Managers.Hero.SetResponse(new() { Heroes = [.. Tables.UnitRepository.GetValues().Take(5).Select(static (unit, i) => Hero(i + 1, unit.Id))] });
        // One hero who has fought leaves four of the five, too few for a battle, so a key would
        // open nothing. With a key already in hand none is offered either.
        Honor.SetLeagueUsedDecksResponse(new() { UsedHeroes = [.. Enumerable.Range(1, haveFought)] });
        Managers.Ap.InitData(new ApResponse { ApItems = [new() { ApCurrencyId = key, Count = keys, MaxCount = 3 }] });
        Assert.Equal(isOffered, Managers.Ap.GetApItem(key)!.CanBeOffered);
    }

    /// <summary>
    /// A round counts as new until SetSeasonEnter, and is told apart from others by its start.
    /// Without a season there is nothing to enter.
    /// </summary>
    [Fact]
    public void Each_round_of_the_league_is_new_once()
    {
        Assert.False(League.IsSeasonEnter());
        League.SetSeason(new() { LeagueStartedAt = Now });
        Assert.True(League.IsSeasonEnter());
        League.SetSeasonEnter();
        // The mark has to survive a restart, so it must have been stored and not just remembered.
        Restart();
        League.SetSeason(new() { LeagueStartedAt = Now });
        Assert.False(League.IsSeasonEnter());
        League.SetSeason(new() { LeagueStartedAt = Now + Day });
        Assert.True(League.IsSeasonEnter());
    }

    /// <summary>
    /// A team may name empty places and heroes who are gone; both are left out when slots are
    /// turned into unit ids.
    /// </summary>
    [Fact]
    public void Teams_name_the_heroes_that_the_player_still_has()
    {
        Managers.Hero.SetResponse(new() { Heroes = [Hero(11, GuildDataTest.HeroId)] });
        // Slot 0 is an empty place and slot 12 belongs to no hero of the player, so only 11
        // remains.
        League.SetDeckResponse([new Deck { Name = "first", HeroIds = [0, 11, 12] }]);
        Assert.Equal([GuildDataTest.HeroId], League.GetDeck(-1)!.HeroMetaIds!);
        Assert.Equal(("first", "Empty", 2), (League.GetDeckName(0), League.GetDeckName(5), League.UsedDecksResponse.Count));
        Assert.True(League.HasEmptyInDeck(1));

        var lobby = new LeagueLobby { LeagueUser = new(), Opponents = [new() { MatchResult = MatchResult.WIN }] };
        Assert.False(League.FailedPrevChallengeHistory(lobby, null));
        // A battle that was entered but has no result would be one to report, unlike the win
        // before it.
        lobby.Opponents[0].MatchResult = MatchResult.ENTER;
        League.CurrentDeck!.HeroMetaIds = [999]; // gone since: there is nothing to report with
        Assert.False(League.FailedPrevChallengeHistory(lobby, null));
    }

    /// <summary>
    /// A season's reward is shown once and adds its 30 coins. The other type brings neither a
    /// window nor coins, and the work must still come to an end.
    /// </summary>
    [Theory]
    [InlineData(Reward.RewardType.SEASON, 1, 30)]
    [InlineData(Reward.RewardType.PROMOTION, 0, 0)]
    public void The_end_of_a_season_pays_even_when_it_cannot_be_shown(Reward.RewardType type, int shown, int coins)
    {
        int seen = 0;
        Managers.RewardsReceived += _ => seen++;
        List<RewardItem> pay = [new() { Type = TransactionItemType.Currency, MetaId = InventoryDataManager.LeagueCoinId, Amount = 30 }];
        // The work is kept and not awaited, because it needs the steps that the loop below drives;
        // waiting for it here would block.
        var work = League.SeasonRewardResult(new() { SeasonRewards = new() { Type = type, Acquires = pay } });
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                Step(1);
                // Completion alone is not enough, as the reward may be shown in a later step.
                return work.IsCompleted && seen >= shown;
            },
            Patience.Long));
        Assert.Equal((shown, coins), (seen, (int)Managers.Inventory.GetCurrencyAmount(InventoryDataManager.LeagueCoinId)));
    }

    /// <summary>
    /// Places 1 and 2 form a pair, as do 3 and 4: an odd place meets the one after it, an even
    /// place the one before.
    /// </summary>
    [Theory]
    [InlineData(TopHonorState.Tournament8, 3, 4)]
    [InlineData(TopHonorState.Tournament8, 4, 3)]
    [InlineData(TopHonorState.TournamentFinal, 1, 2)]
    public void Places_in_the_tournament_are_fought_for_in_pairs(TopHonorState state, int place, int opponentPlace)
    {
        var level = TopHonorDataManager.GetCurrentTournamentLevel(state);
        // User 40 has the opponent's position but in another round. Only records of the current
        // level may count, or the wrong rival would be found.
        Honor.RecvTournamentStateResponse(new()
        {
            State = state,
            Participants = [new() { UserId = 50, Nickname = "Rival" }],
            TournamentMatchRecords =
            [
                new() { Level = TournamentLevel.Tournament16, Position = opponentPlace, UserId = 40 },
                new() { Level = level, Position = opponentPlace, UserId = 50 },
                new() { Level = level, Position = place, UserId = PlayerId },
            ],
        });
        Assert.Equal((true, 50L), (Honor.IsTournamentParticipated, Honor.TournamentCurrentOpponentUserId));
        // Details about a user who is not the current opponent must be ignored, as they may answer
        // an older question.
        Honor.RecvGetMatchInfoAsync(51, new());
        Assert.Null(Honor.TournamentCurrentOpponent);
        Honor.RecvGetMatchInfoAsync(50, new());
        Assert.Equal("Rival", Honor.TournamentCurrentOpponent!.Name);
        // While bets are placed there is no tournament round for the player to be part of.
        Honor.RecvBettingStateResponse(new() { State = TopHonorState.Betting });
        Assert.False(Honor.IsTournamentParticipated);
    }

    [Fact]
    public void A_hero_defends_in_one_team_only()
    {
        int unit = GuildDataTest.HeroId;
        Managers.Hero.SetResponse(new() { Heroes = [Hero(11, unit)] });
        Honor.TournamentDefenseDeck = new();
        Honor.PutDefenceDeckResponse(new() { Slot = 2 }, [0, 11]);
        // Saving slot 2 again replaces its team, so a single one remains.
        Honor.PutDefenceDeckResponse(new() { Slot = 2 }, [11, 0]);
        Assert.Single(Honor.TournamentDefenseDeck.Decks!);
        // The hero stands in the team of slot 2. That does not block slot 2 itself, but it does
        // block slot 1.
        Assert.Equal((false, true), (Honor.IsTournamentAlreadyUsedHero(2, unit), Honor.IsTournamentAlreadyUsedHero(1, unit)));
        Honor.TournamentDeckSettingMode = TopHonorDataManager.TournamentDeckSetupMode.Attack;
        // In attack mode the server's list of used heroes decides, so the hero is now taken for
        // slot 2 as well. The list holds slot ids, while the question is asked with a unit id.
        Honor.RecvGetAttackDeckAsync(new() { UsedHeroIds = [11] });
        Assert.True(Honor.IsTournamentAlreadyUsedHero(2, unit));
    }

    /// <summary>
    /// In the league state battles close some minutes before the stage ends, so 9 minutes left are
    /// too few and 20 are enough. While betting nothing is taken off.
    /// </summary>
    [Theory]
    [InlineData(TopHonorState.League, 20, false)]
    [InlineData(TopHonorState.League, 9, true)]
    [InlineData(TopHonorState.Betting, 30, false)]
    public void Battles_end_before_their_stage(TopHonorState state, int minutesLeft, bool isOver)
    {
        // Read from the game and not written down, so that the expected time follows the setting.
        int early = (int)TopHonorDataManager.GetTopHonerBattleTimeOver().TotalMinutes;
        Honor.SetSelectResponse(new() { TopHonor = new() { TopHonorState = state } });
        long end = Now + (minutesLeft * Minute);
        Assert.Equal(minutesLeft - (state == TopHonorState.League ? early : 0), Honor.GetTopHonorStateEndTime(end).TotalMinutes, 0.1);
        Assert.Equal(isOver, TopHonorDataManager.CheckUserEndTime(end));
        // In the order of the enum the levels stand for 0, 16, 8, 4, 2 and 1 participants; the
        // list fails if a level is added or moved.
        Assert.Equal([0, 16, 8, 4, 2, 1], Enum.GetValues<TournamentLevel>().Select(TopHonorDataManager.GetTournamentLevelNumber));
    }

    /// <summary>
    /// Only the short response with the prize flag is set. The mark must follow it both ways, so it
    /// is checked with a prize first and then without one.
    /// </summary>
    [Fact]
    public void A_prize_that_waits_is_marked_before_the_leagues_were_opened()
    {
        foreach (bool waits in new[] { true, false })
        {
            Honor.SetSelectTopHonor(new SelectTopHonorResponse { TopHonorRewardAble = waits });
            Assert.Equal(new BadgeDataManager.TopHonorData(waits), Managers.Badge.GetData(BadgeDataManager.Category.TopHonor));
        }
    }

    private static HeroInventoryUnitWithCostume Hero(long slot, int unit) => new() { Id = slot, UnitMetaId = unit, Level = 1, SkillLevels = [1, 1, 1], EquipLevels = [0, 0, 0] };
}
