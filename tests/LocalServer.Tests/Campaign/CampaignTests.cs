/*
 * Checks the campaign from outside, by the requests of a client, and looks into the player's state
 * only to compare or to set a scene. A battle is opened by PrepareStage, which takes energy, and
 * closed by one ClearStage or FailStage; WinStage from CampaignSteps does the whole round with
 * FightOn between. The tests cover that round, its refusals, the decks, the price of continuing,
 * the ranking and the reward for the first win in the world.
 */
using LocalServer.Inventory;
using QvApiModels.Campaign;
using QvApiModels.Campaign.ClientLog;
using QvApiModels.ContentsUnlock;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Member;
using static LocalServer.Tests.Campaign.CampaignSteps;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Tests.Campaign;

public sealed class CampaignTests
{
    /// <summary>
    /// The one answer to a claim, a failure or a continue that no open battle of that stage allows.
    /// </summary>
    private const int NoBattle = QvErrorCode.ECC_INVALID_STAGE_PROCESS;

    [Fact]
    public async Task Winning_every_stage_pays_its_rewards_and_opens_the_whole_game()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        Assert.Null((await player.Ask(CampaignApi.GetCurrentClearedStage)).CurrentClearedStage);
        Assert.Empty(await OpenContents(player));
        long gold = player.Look(inside => inside.Bag.Currency(Currencies.Gold));

        // Follows the stage that each answer names as next, and ends when it names 0 after the
        // last one.
        for (int stageId = FirstStage; stageId != 0;)
        {
            // With 120 stages the whole run takes sixty hours of the server's time.
            server.Clock.Advance(TimeSpan.FromMinutes(30));
            StageClearResponse clear = await player.WinStage(stageId);
            Assert.Contains(clear.ClearAcquires!, item => item.MetaId == Currencies.Gold);
            // Gold comes in two lists, for the stage and for levels gained by it. Both must be
            // counted, or the comparison with the bag at the end fails.
            gold += clear.ClearAcquires!.Concat(clear.LevelUpAcquires!).Where(item => item.MetaId == Currencies.Gold).Sum(item => item.Amount);
            // After the second stage exactly these two contents are open, in this order.
            if (stageId == FirstStage + 1) Assert.Equal([ContentsType.Hero, ContentsType.LevelUp], await OpenContents(player));
            stageId = clear.CurrentClearedStage!.NextStageId;
        }

        Assert.Equal("6-20", (await player.Ask(CampaignApi.GetCurrentClearedStage)).CurrentClearedStage!.StageNum);
        Assert.Equal(gold, player.Look(inside => inside.Bag.Currency(Currencies.Gold)));
        Assert.Equal((120, 6), player.Look(inside => (inside.Tally(QuestObject.CampaignStageClear), inside.Tally(QuestObject.CampaignChapterClear))));
        Assert.Equal(Enum.GetValues<ContentsType>().Length, (await OpenContents(player)).Count);
        // A stage that is cleared cannot be entered again, not even the last, which has none
        // behind it.
        await player.Refused(QvErrorCode.ECC_CAMPAIGN_INVALID_STAGE, CampaignApi.PrepareStage, Prepare(player, LastStage));
    }

    [Fact]
    public async Task One_entry_has_one_result()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        StagePrepareRequest prepare = Prepare(player, FirstStage);
        int energy = player.Look(inside => inside.Energies.Count(Currencies.CampaignEnergy));
        // A result without an entry is refused.
        await player.Refused(NoBattle, CampaignApi.ClearStage, Clear(prepare.Deck));

        await player.Send(CampaignApi.PrepareStage, prepare);
        await player.Send(CampaignApi.PrepareStage, prepare);
        // Preparing the first stage twice costs 5 once, because the battle was still open.
        Assert.Equal(energy - 5, player.Look(inside => inside.Energies.Count(Currencies.CampaignEnergy)));
        // A wrong stage and a missing deck are refused without closing the battle, which is why
        // FailStage still finds it afterwards.
        await player.Refused(NoBattle, CampaignApi.ClearStage, new StageClearRequest { StageId = FirstStage + 1, Deck = prepare.Deck });
        await player.Refused(NoBattle, CampaignApi.ClearStage, Clear(null));
        await player.Send(CampaignApi.FailStage, new StageFailRequest { StageId = FirstStage });
        await player.Refused(NoBattle, CampaignApi.ClearStage, Clear(prepare.Deck));

        await player.Send(CampaignApi.PrepareStage, Prepare(player, FirstStage));
        await server.Restart();
        // The battle has outlived the restart, but no fight has gone on yet. The same request
        // passes after FightOn, so that alone was lacking.
        await player.Refused(NoBattle, CampaignApi.ClearStage, Clear(prepare.Deck));
        player.FightOn();
        await player.Send(CampaignApi.ClearStage, Clear(prepare.Deck));
        await player.Refused(NoBattle, CampaignApi.ClearStage, Clear(prepare.Deck));
        await player.Refused(NoBattle, CampaignApi.FailStage, new StageFailRequest { StageId = FirstStage });
        // The deck was used in several entries and is kept once.
        Assert.Equal(prepare.Deck!.HeroIds, Assert.Single((await player.Ask(CampaignApi.Decks)).Decks!).HeroIds);

        static StageClearRequest Clear(Deck? deck) => new() { StageId = FirstStage, Deck = deck };
    }

    /// <summary>Before the first battle a story is told, and whoever leaves the game in it begins the introduction again.</summary>
    [Fact]
    public async Task Only_the_first_stage_is_entered_again_for_what_was_paid()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();

        Assert.Equal(5, await Enter(FirstStage));
        // Free, since the entry before it is still open. After a failure the same stage costs 5
        // again.
        Assert.Equal(0, await Enter(FirstStage));
        await player.Send(CampaignApi.FailStage, new StageFailRequest { StageId = FirstStage });
        Assert.Equal(5, await Enter(FirstStage));
        // Three entries were made at 5, 0 and 5, and only the two that were paid for are counted.
        Assert.Equal(2, player.Look(inside => inside.Tally(QuestObject.CampaignStageEnter)));
        await player.WinStage(FirstStage);
        Assert.Equal(5, await Enter(FirstStage + 1));
        // From the second stage on, an entry is paid for even when the one before it is still
        // open.
        Assert.Equal(5, await Enter(FirstStage + 1));

        // Gives the energy that an entry took, as the difference before and after it.
        async Task<int> Enter(int stageId)
        {
            int before = player.Look(Energy);
            await player.Send(CampaignApi.PrepareStage, Prepare(player, stageId));
            return before - player.Look(Energy);
        }

        static int Energy(Player inside) => inside.Energies.Count(Currencies.CampaignEnergy);
    }

    [Fact]
    public async Task A_battle_needs_the_next_stage_a_whole_troop_of_ones_own_and_energy()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        // Each fault spoils one thing in a request that is otherwise good: no deck, no heroes, an
        // empty place, a hero twice, an id that the player does not own, a helper, a name of a
        // thousand letters, and a separate list of hero kinds.
        Action<StagePrepareRequest>[] faults =
        [
            request => request.Deck = null,
            request => request.Deck!.HeroIds = null,
            request => request.Deck!.HeroIds![4] = 0,
            request => request.Deck!.HeroIds![4] = request.Deck.HeroIds[0],
            request => request.Deck!.HeroIds![4] = 987654,
            request => request.Deck!.HelperId = 1,
            request => request.Deck!.Name = new string('x', 1000),
            request => request.HeroMetaIds = [1001, 1002, 1003, 1004, 1005],
        ];
        foreach (Action<StagePrepareRequest> spoil in faults)
        {
            // Built anew for each fault, since spoiling changes the request in place and faults
            // would otherwise pile up.
            StagePrepareRequest request = Prepare(player, FirstStage);
            spoil(request);
            await player.Refused(QvErrorCode.ECC_CAMPAIGN_INVALID_DECK, CampaignApi.PrepareStage, request);
        }

        await player.Refused(QvErrorCode.ECC_CAMPAIGN_INVALID_STAGE, CampaignApi.PrepareStage, Prepare(player, FirstStage + 1));
        // Leaves 4, one less than an entry costs.
        player.Arrange(inside => inside.Pay(TransactionReason.Test, Goods.Energy(Currencies.CampaignEnergy, inside.Energies.Count(Currencies.CampaignEnergy) - 4)));
        await player.Refused(QvErrorCode.ECC_CAMPAIGN_INSUFFICIENT_AP, CampaignApi.PrepareStage, Prepare(player, FirstStage));

        // Nothing was kept: what is offered is the troop with which everybody starts.
        Assert.Equal(player.Troop().Order(), Assert.Single((await player.Ask(CampaignApi.Decks)).Decks!).HeroIds!.Order());

        // Each deck is the same troop turned by some places, so 2 gives the heroes 2, 3, 4, 0, 1.
        // The sixth request repeats the first deck.
        foreach (int first in new[] { 0, 1, 2, 3, 4, 0 })
            await player.Send(CampaignApi.UpdateDeck, new DeckUpdateRequest { Deck = new Deck { HeroIds = [.. player.Troop().Skip(first), .. player.Troop().Take(first)] } });
        // The hero in front tells which turn a deck is. The newest comes first, and the repeated
        // deck 0 has moved to the front instead of standing there twice.
        Assert.Equal([0, 4, 3, 2, 1], (await player.Ask(CampaignApi.Decks)).Decks!.ConvertAll(deck => player.Troop().IndexOf(deck.HeroIds![0])));

        // A deck with empty places may be saved, although no battle can be entered with it.
        var unfinished = new Deck { HeroIds = [player.Troop()[0], 0, 0, 0, 0] };
        Assert.Equal(unfinished.HeroIds, (await player.Send(CampaignApi.UpdateDeck, new DeckUpdateRequest { Deck = unfinished })).Deck!.HeroIds);
        // A report with nothing in it is accepted, even though every entry above was refused and
        // no battle is open.
        Assert.True(await player.Send(CampaignApi.ClientCampaignWave, new ClientCampaignUpdateRequest()));
    }

    [Fact]
    public async Task Continues_get_dearer_and_run_out()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Refused(NoBattle, CampaignApi.ContinueStage, new ContinueStageRequest { StageId = FirstStage });
        await player.Send(CampaignApi.PrepareStage, Prepare(player, FirstStage));

        // The price doubles from 20 to 40 to 80. A fourth continue is refused with the same code
        // as one without a battle.
        foreach ((int count, long price) in new[] { (1, 20L), (2, 40L), (3, 80L) })
        {
            ContinueStageResponse answer = await player.Send(CampaignApi.ContinueStage, new ContinueStageRequest { StageId = FirstStage });
            Assert.Equal((count, price), (answer.ContinueCount, answer.Consumes!.Sum(item => item.Amount)));
        }

        await player.Refused(NoBattle, CampaignApi.ContinueStage, new ContinueStageRequest { StageId = FirstStage });
    }

    [Fact]
    public async Task The_ranking_shows_the_best_and_the_player_wherever_they_stand()
    {
        await using TestServer server = await TestServer.Start();
        // The master is only put behind the last stage and has won no battle, which is enough to
        // lead the ranking.
        TestPlayer beginner = await server.NewPlayer(), master = (await server.NewPlayer()).SkipTo(LastStage);
        await beginner.WinStage(FirstStage);
        server.Clock.Advance(TimeSpan.FromDays(20));

        List<Rank> ranks = (await beginner.Ask(CampaignApi.GetRanks)).Ranks!;

        Assert.Equal((master.Id, 1), (ranks[0].UserId, ranks[0].Order));
        Assert.Equal((beginner.Id, FirstStage), (ranks[^1].UserId, ranks[^1].StageId));
        // The beginner is last in the list, with a place of 1000 or worse among the crowd.
        Assert.InRange(ranks[^1].Order, 1000, 2002);
        // The higher stage comes first, and among equals the earlier win.
        Assert.Equal(ranks.OrderByDescending(rank => rank.StageId).ThenBy(rank => rank.ClearAt), ranks);
        Assert.All(ranks, rank => Assert.True(rank.ClearAt <= server.Clock.NowMs));
    }

    [Fact]
    public async Task The_first_win_in_the_world_rewards_everybody_once_and_keeps_its_name()
    {
        const int Goal = 2000080;
        await using TestServer server = await TestServer.Start();
        // Both stand right before the goal, so it is the next stage for each of them.
        TestPlayer first = (await server.NewPlayer()).SkipTo(Goal - 1), second = (await server.NewPlayer()).SkipTo(Goal - 1);
        // Two refusals are told apart: a stage that has such a reward but no winner yet, and a
        // stage that has none.
        await second.Refused(QvErrorCode.ECC_CAMPAIGN_NOT_EXIST_FIRST_CLEAR_HISTORY, CampaignApi.FirstClearReward, Claim(Goal));
        await second.Refused(QvErrorCode.ECC_CAMPAIGN_NOT_EXIST_FIRST_CLEAR_CAMPAIGN_DATA, CampaignApi.FirstClearReward, Claim(FirstStage));

        await first.WinStage(Goal);
        // The second player is paid for the win of the first, without having cleared the stage.
        Assert.NotEmpty((await second.Send(CampaignApi.FirstClearReward, Claim(Goal))).ClearAcquires!);
        await second.Refused(QvErrorCode.ECC_CAMPAIGN_ALREADY_RECEIVE_FIRST_CLEAR_REWARD, CampaignApi.FirstClearReward, Claim(Goal));
        // A later win of the same stage must not take the place of the first, which the user id
        // below confirms.
        await second.WinStage(Goal);
        server.Clock.Advance(TimeSpan.FromDays(20));

        StageFirstClearResponse list = await second.Ask(CampaignApi.GetFirstClearList);
        // Seven stages from 2000010 to 2000070 in steps of ten have been won by then as well, and
        // the goal closes the list.
        Assert.Equal([.. Enumerable.Range(1, 7).Select(static ten => 2000000 + (10 * ten)), Goal], list.FirstClearStages!.Select(stage => stage.StageId));
        Assert.Equal(first.Id, list.FirstClearStages![^1].UserId);
        Assert.Equal([Goal], list.ReceiveStageIds);

        // Also when the account is erased.
        string name = list.FirstClearStages[^1].Nickname!;
        // Only the nickname is taken away here. The list must still show the old one, so it cannot
        // be read from the account.
        first.Arrange(static inside => inside.Account.Nickname = User.NoName);
        Assert.Equal(name, (await second.Ask(CampaignApi.GetFirstClearList)).FirstClearStages![^1].Nickname);

        static StageFirstClearRewardRequest Claim(int stageId) => new() { StageId = stageId };
    }

    /// <summary>
    /// A request that is valid for any player who still has the first five heroes. The tests of
    /// refusals start from it and change one thing.
    /// </summary>
    private static StagePrepareRequest Prepare(TestPlayer player, int stageId) => new() { StageId = stageId, Deck = new Deck { HeroIds = player.Troop() } };

    private static async Task<List<ContentsType>> OpenContents(TestPlayer player) =>
        [.. (await player.Ask(HelperApi.ContentsInfo)).contentsUnlockInfos!.Where(info => info.UnlockType == UnlockType.Unlock).Select(info => info.ContentsType)];
}
