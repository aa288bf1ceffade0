using LocalServer.Expedition;
using LocalServer.Inventory;
using LocalServer.Tests.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Expedition;
using QvApiModels.Expedition.Enums;
using QvApiModels.Inventory.Private;

namespace LocalServer.Tests.Expedition;

public sealed class ExpeditionTests
{
    private const int OpeningStage = 2000026;
    private const int Coins = 9100011, SoulDust = 9100003;
    private const int Pepper = 1018, Drip = 1019, Moss = 1014, Bolt = 1021;

    /// <summary>Two heroes for an hour, with three conditions.</summary>
    private const int ShortErrand = 101;

    private const int Red = 11, Blue = 13, OneStar = 1;
    private const int WrongState = QvErrorCode.ECE_EXPEDITION_INVALID_STATE;

    [Theory]
    [InlineData(Pepper, Drip, 3, 8)]
    [InlineData(Pepper, Moss, 2, 6)]
    [InlineData(Moss, Bolt, 0, 2)]              // the two sure things only
    public async Task A_party_that_fits_finds_more_and_is_paid_once_what_its_report_shows(int first, int second, int met, int finds)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await WithShortErrands(server);
        ExpeditionStartResponse started = await player.Send(ExpeditionApi.Start, Party(0, first, second));
        Assert.Equal(started.CurrentTime + 3600, started.ExpeditionSlots![0].ExpeditionExpireTime);
        server.Clock.Advance(TimeSpan.FromSeconds(3599));
        await player.Refused(QvErrorCode.ECE_EXPEDITION_INVALID_EXPIRE_TIME, ExpeditionApi.Done, new ExpeditionDoneRequest());
        server.Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Equal(1, (await player.Ask(ExpeditionApi.GetExpeditionLobby)).ExpeditionSummary!.CompletedCount);
        await player.Send(ExpeditionApi.GiveUp, new ExpeditionGiveUpRequest());

        ExpeditionDoneResponse done = await player.Send(ExpeditionApi.Done, new ExpeditionDoneRequest { IsSkipWaiting = true });

        Assert.Empty(done.Consumes!);
        Assert.Equal((met, finds), (done.ResultView!.BonusConditionSuccessCnt, done.ResultView.ExpeditionRewards!.Count));
        var diary = done.Diary!.DiaryMetaIds!.Distinct().Select(server.Tables.ExpeditionDiaryRepository.GetOrThrow).ToList();
        Assert.Equal((4, diary.Sum(entry => entry.BonusPointValue)), (diary.Count, done.Diary.BonusPointSum));
        Assert.All(diary, entry => Assert.Contains(entry.TypeReferenceId, new[] { 0, 1, first, second }));
        Assert.Equal(done.ResultView.ExpeditionRewards.Sum(find => find.RewardAmount) + diary.Sum(entry => entry.RewardCount), done.Acquires!.Sum(item => item.Amount));
        long coins = CoinsFor(done.Diary.BonusPointSum);
        Assert.Equal(coins, player.Look(inside => inside.Bag.Currency(Coins)));
        Assert.Equal((ExpeditionState.Ready, 0), (done.ExpeditionSlots![0].State, done.ExpeditionSlots[0].HeroMetaIds!.Count));

        // A client that did not hear the answer asks again.
        await server.Restart();
        Assert.Equivalent(done, await player.Send(ExpeditionApi.Done, new ExpeditionDoneRequest()));
        Assert.Equal(coins, player.Look(inside => inside.Bag.Currency(Coins)));
        await player.Send(ExpeditionApi.Reset, new ExpeditionResetRequest());
        await player.Refused(WrongState, ExpeditionApi.Done, new ExpeditionDoneRequest());
    }

    /// <summary>The diary is drawn, so it takes some errands until all its grades were seen.</summary>
    [Fact]
    public async Task A_better_diary_brings_more_coins_and_none_too_many()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await WithShortErrands(server);
        var grades = new HashSet<long>();
        for (int errand = 0; errand < 200 && grades.Count < 3; errand++)
        {
            GiveShortErrands(player);
            long before = Owned();
            await player.Send(ExpeditionApi.Start, Party(0, Pepper, Drip));
            server.Clock.Advance(TimeSpan.FromHours(1));
            ExpeditionDoneResponse done = await player.Send(ExpeditionApi.Done, new ExpeditionDoneRequest());
            long coins = CoinsFor(done.Diary!.BonusPointSum);
            Assert.Equal(coins, Owned() - before);
            grades.Add(coins);
        }

        Assert.True(grades.Count >= 3);

        long Owned() => player.Look(inside => inside.Bag.Currency(Coins));
    }

    [Fact]
    public async Task A_party_is_of_the_right_size_the_players_own_and_at_home()
    {
        await using TestServer server = await TestServer.Start();
        await (await server.NewPlayer()).Refused(QvErrorCode.ECC_CONTENTSUNLOCK_FAIL_STAGE, ExpeditionApi.Start, Party(0, Pepper, Drip));
        TestPlayer player = await WithShortErrands(server);
        await player.Send(ExpeditionApi.Start, Party(0, Pepper, Drip));
        (int Code, ExpeditionStartRequest Request)[] cases =
        [
            (WrongState, Party(0, Moss, Bolt)),
            (QvErrorCode.ECE_EXPEDITION_NOT_FOUND_SLOT_ID, Party(-1, Moss, Bolt)),
            (QvErrorCode.ECE_EXPEDITION_NOT_FOUND_SLOT_ID, Party(3, Moss, Bolt)),
            (QvErrorCode.ECE_EXPEDITION_REQUIRE_AMOUNT_HERO, new() { SlotId = 1 }),
            (QvErrorCode.ECE_EXPEDITION_REQUIRE_AMOUNT_HELPER, new() { SlotId = 1, HeroMetaIds = [Moss, Bolt], HelperIds = [1] }),
            (QvErrorCode.ECE_EXPEDITION_INVALID_HERO, Party(1, Moss, Moss)),
            (QvErrorCode.ECE_EXPEDITION_INVALID_HERO, Party(1, Moss, 1001)),
            (QvErrorCode.ECE_EXPEDITION_HERO_EXPEDITION_STATE, Party(1, Moss, Pepper)),
        ];
        foreach ((int code, ExpeditionStartRequest request) in cases) await player.Refused(code, ExpeditionApi.Start, request);

        ExpeditionSlot givenUp = (await player.Send(ExpeditionApi.GiveUp, new ExpeditionGiveUpRequest())).ExpeditionSlots![0];
        Assert.Equal((ExpeditionState.Ready, ShortErrand), (givenUp.State, givenUp.ExpeditionMetaId));
        await player.Send(ExpeditionApi.Start, Party(1, Moss, Pepper));
    }

    [Fact]
    public async Task Skipping_a_wait_costs_by_what_is_left_of_it()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await WithShortErrands(server);
        await player.Send(ExpeditionApi.Start, Party(0, Pepper, Drip));
        await player.Send(ExpeditionApi.Reset, new ExpeditionResetRequest { SlotId = 1 });
        var skip = new ExpeditionDoneRequest { IsSkipWaiting = true };
        await player.Refused(QvErrorCode.ECE_EXPEDITION_NOT_ENOUGH_CURRENCY_AMOUNT, ExpeditionApi.Done, skip);
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(SoulDust, 163 + 50)));

        Assert.Equal(163, Assert.Single((await player.Send(ExpeditionApi.Done, skip)).Consumes!).Amount);
        server.Clock.Advance(TimeSpan.FromMinutes(5));
        await player.Refused(QvErrorCode.ECE_EXPEDITION_INVALID_EXPIRE_TIME, ExpeditionApi.ResetComplete, new ExpeditionResetCompleteRequest { SlotId = 1 });
        var renewed = await player.Send(ExpeditionApi.ResetComplete, new ExpeditionResetCompleteRequest { SlotId = 1, IsSkipWaiting = true });
        Assert.Equal(50, Assert.Single(renewed.Consumes!).Amount);
        Assert.Equivalent(renewed, await player.Send(ExpeditionApi.ResetComplete, new ExpeditionResetCompleteRequest { SlotId = 1, IsSkipWaiting = true }));
    }

    [Fact]
    public async Task A_new_offer_suits_the_chapter_and_repeats_none_on_the_board()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = (await server.NewPlayer()).SkipTo(CampaignSteps.LastStage);
        for (int round = 0; round < 20; round++)
        {
            List<ExpeditionSlot> before = (await player.Send(ExpeditionApi.Reset, new ExpeditionResetRequest { SlotId = 2 })).ExpeditionSlots!;
            server.Clock.MoveTo(before[2].ResetExpireTime * Calendar.Second);
            Assert.Equal(1, (await player.Ask(ExpeditionApi.GetExpeditionLobby)).ExpeditionSummary!.RequestRefreshedCount);

            ExpeditionSlot offer = (await player.Send(ExpeditionApi.ResetComplete, new ExpeditionResetCompleteRequest { SlotId = 2 })).ExpeditionSlots![2];

            var errand = server.Tables.ExpeditionRepository.GetOrThrow(offer.ExpeditionMetaId);
            Assert.Equal((CampaignSteps.LastStage, errand.BonusConditionCount), (errand.CampaignIdEnd, offer.ExpeditionBonusConditionMetaIds!.Distinct().Count()));
            Assert.DoesNotContain(before, slot => slot.ExpeditionMetaId == errand.Id);
        }
    }

    private static async Task<TestPlayer> WithShortErrands(TestServer server)
    {
        TestPlayer player = (await server.NewPlayer()).SkipTo(OpeningStage);
        await player.Ask(ExpeditionApi.List);
        GiveShortErrands(player);
        return player;
    }

    private static void GiveShortErrands(TestPlayer player) => player.Arrange(static inside => inside.State<ExpeditionBoard>().Slots.ForEach(static slot =>
        (slot.ExpeditionMetaId, slot.ExpeditionBonusConditionMetaIds) = (ShortErrand, [Red, Blue, OneStar])));

    private static long CoinsFor(int diaryPoints) => diaryPoints switch { < 50 => 8, < 75 => 10, < 100 => 12, _ => 16 };

    private static ExpeditionStartRequest Party(int slotId, params List<int> heroes) => new() { SlotId = slotId, HeroMetaIds = heroes, HelperIds = [] };
}
