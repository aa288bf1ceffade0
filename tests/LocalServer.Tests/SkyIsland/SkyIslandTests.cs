using LocalServer.Inventory;
using LocalServer.Tests.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.SkyIsland;
using static LocalServer.Tests.Campaign.CampaignSteps;

namespace LocalServer.Tests.SkyIsland;

public sealed class SkyIslandTests
{
    private const int KiteStage = 2300101;
    private const int CircusStage = 2300201;
    private const int Pepper = 1018;
    private const int Visits = 5;

    /// <summary>In the campaign's energy.</summary>
    private const int VisitPrice = 40;
    private const int Closed = QvErrorCode.ECS_SKYISLAND_CATNOT_PLAY_STAGE;

    /// <summary>Both islands are there.</summary>
    private static readonly DateTimeOffset Thursday = TestServer.UsualStart.AddDays(1);

    [Fact]
    public async Task An_island_is_there_on_every_day_and_the_next_one_comes_when_announced()
    {
        await using TestServer server = await TestServer.Start(new DateTimeOffset(2031, 6, 2, 12, 0, 0, TimeSpan.Zero));
        TestPlayer player = await server.NewPlayer();
        int[][] fromMonday = [[1], [1], [1], [1, 2], [1, 2], [1, 2], [1, 2]];
        foreach (int[] islands in fromMonday)
        {
            StageResponse stages = await player.Ask(SkyislandApi.GetStage);
            Assert.Equal(islands, stages.SkyIslandOpens!.Select(open => open.Id));
            Assert.Equal(2 - islands.Length, stages.SkyIslandPastOpens!.Count);
            server.Clock.Advance(TimeSpan.FromDays(1));
        }

        server.Clock.MoveTo((await player.Ask(SkyislandApi.GetLobby)).SkyIslandNextEventOpenAt!.Value);
        Assert.Equal(server.Clock.NowMs, (await player.Ask(SkyislandApi.GetLobby)).SkyIslandOpens!.Single(open => open.Id == 2).StartAt);
    }

    [Fact]
    public async Task Stages_open_in_order_pay_every_time_and_start_over_with_the_island()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Refused(QvErrorCode.ECC_CONTENTSUNLOCK_FAIL_STAGE, SkyislandApi.PrepareStage, Prepare(player, KiteStage));
        player.SkipTo(LastStage);
        await player.Refused(Closed, SkyislandApi.PrepareStage, Prepare(player, CircusStage));
        await player.Refused(Closed, SkyislandApi.PrepareStage, Prepare(player, KiteStage + 1));
        await player.Refused(QvErrorCode.ECS_SKYISLAND_NOT_FOUND_STAGE_META, SkyislandApi.PrepareStage, Prepare(player, 7));

        player.Arrange(inside => inside.Energies.Change(Currencies.CampaignEnergy, Visits * VisitPrice));
        foreach (int stageId in new[] { KiteStage, KiteStage, KiteStage + 1, KiteStage, KiteStage })
        {
            await player.Send(SkyislandApi.PrepareStage, Prepare(player, stageId));
            player.FightOn();
            Assert.NotEmpty((await player.Send(SkyislandApi.ClearStage, Clear(player, stageId))).ClearAcquires!);
        }

        player.Arrange(inside => inside.Energies.Change(Currencies.CampaignEnergy, -inside.Energies.Count(Currencies.CampaignEnergy)));
        await player.Refused(QvErrorCode.ECS_SKYISLAND_NOT_ENOUGH_AP, SkyislandApi.PrepareStage, Prepare(player, KiteStage));
        StageResponse stages = await player.Ask(SkyislandApi.GetStage);
        Assert.Equal([KiteStage, KiteStage + 1], stages.ClearedStages);

        // Whoever has set foot on the island may finish.
        server.Clock.MoveTo(stages.SkyIslandOpens![0].EndAt - 1);
        await player.Send(SkyislandApi.PrepareStage, Prepare(player, KiteStage + 2));
        server.Clock.Advance(TimeSpan.FromMinutes(5));
        Assert.NotEmpty((await player.Send(SkyislandApi.ClearStage, Clear(player, KiteStage + 2))).ClearAcquires!);

        server.Clock.Advance(TimeSpan.FromDays(2));
        Assert.Empty((await player.Ask(SkyislandApi.GetStage)).ClearedStages!);
        await player.Refused(Closed, SkyislandApi.PrepareStage, Prepare(player, KiteStage + 1));
    }

    [Fact]
    public async Task Curses_only_grow_and_bar_a_hero_from_the_circus_until_it_comes_again()
    {
        await using TestServer server = await TestServer.Start(Thursday);
        TestPlayer player = (await server.NewPlayer()).SkipTo(LastStage);
        await player.Refused(QvErrorCode.ECC_INVALID_STAGE_PROCESS, SkyislandApi.CurseHero, new CursedHeroesRequest { StageId = CircusStage });
        await player.Send(SkyislandApi.PrepareStage, Prepare(player, CircusStage));

        foreach (int amount in new[] { 1, 1, 0, -5 })
        {
            List<CursedHero> reported = [null!, Curse(1001, 3), Curse(Pepper, amount)];
            await player.Send(SkyislandApi.CurseHero, new CursedHeroesRequest { StageId = CircusStage, CursedHeroes = reported });
            CursedHero kept = Assert.Single((await player.Ask(SkyislandApi.GetStage)).CursedHeroes!);
            Assert.Equal((Pepper, 1), (kept.HeroMetaId, kept.Amount));
        }

        StageFailResponse lost = await player.Send(SkyislandApi.FailStage, new StageFailRequest { StageId = CircusStage, CursedHeroes = [Curse(Pepper, 99)] });
        Assert.Equal(2, Assert.Single(lost.CursedHeroes!).Amount);
        await player.Refused(QvErrorCode.ECS_SKYISLAND_CURSED_HERO, SkyislandApi.PrepareStage, Prepare(player, CircusStage));
        int energy = player.Look(inside => inside.Energies.Count(Currencies.CampaignEnergy));
        Assert.Equal(energy - VisitPrice, (await player.Send(SkyislandApi.PrepareStage, Prepare(player, KiteStage))).Ap!.Amount);

        server.Clock.Advance(TimeSpan.FromDays(7));
        Assert.Empty((await player.Ask(SkyislandApi.GetStage)).CursedHeroes!);
        await player.Send(SkyislandApi.PrepareStage, Prepare(player, CircusStage));

        static CursedHero Curse(int unitId, int amount) => new() { HeroMetaId = unitId, Amount = amount };
    }

    [Fact]
    public async Task Continues_end_with_the_prices_of_the_table()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = (await server.NewPlayer()).SkipTo(LastStage);
        await player.Send(SkyislandApi.PrepareStage, Prepare(player, KiteStage));

        foreach ((int count, long price) in new[] { (1, 30L), (2, 60L) })
        {
            ContinueStageResponse answer = await player.SendTwice(SkyislandApi.ContinueStage, new ContinueStageRequest { StageId = KiteStage });
            Assert.Equal((count, price), (answer.ContinueCount, answer.Consumes!.Sum(item => item.Amount)));
        }

        await player.Refused(QvErrorCode.ECC_INVALID_STAGE_PROCESS, SkyislandApi.ContinueStage, new ContinueStageRequest { StageId = KiteStage });
    }

    private static StagePrepareRequest Prepare(TestPlayer player, int stageId) => new() { StageId = stageId, Deck = new Deck { HeroIds = player.Troop() } };

    private static StageClearRequest Clear(TestPlayer player, int stageId) =>
        new() { StageId = stageId, Deck = new Deck { HeroIds = player.Troop() }, InGameVerificationLog = LogOf(12) };
}
