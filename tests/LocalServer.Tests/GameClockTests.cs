using LocalServer.Inventory;
using LocalServer.Tests.Store;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;

namespace LocalServer.Tests;

/// <summary>The game's time when somebody sets the machine's clock.</summary>
public sealed class GameClockTests
{
    private const int DailyGift = 1023;

    [Fact]
    public async Task Setting_the_clock_back_and_forth_brings_no_day_twice()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Send(StoreApi.Purchase, Shopping.Order(DailyGift));
        server.Clock.Advance(TimeSpan.FromDays(1));
        await player.Send(StoreApi.Purchase, Shopping.Order(DailyGift));

        foreach (int days in new[] { -1, 1, -1, 1 })
        {
            server.Clock.Advance(TimeSpan.FromDays(days));
            await server.Restart();
            await player.Refused(QvErrorCode.ECS_STORE_OVER_PACKAGE_PURCHASE_COUNT, StoreApi.Purchase, Shopping.Order(DailyGift));
        }

        Assert.Equal(server.Clock.NowMs, (await player.Ask(InventoryApi.CurrentAp)).CurrentTime);
    }

    [Fact]
    public async Task The_game_goes_on_after_a_clock_that_was_years_ahead_is_put_right()
    {
        await using TestServer server = await TestServer.Start(TestServer.UsualStart.AddYears(9));
        TestPlayer player = await server.NewPlayer();
        await player.Send(StoreApi.Purchase, Shopping.Order(DailyGift));
        int energy = player.Look(inside => inside.Energies.Count(Currencies.CampaignEnergy));
        player.Arrange(inside => inside.Pay(TransactionReason.Test, Goods.Energy(Currencies.CampaignEnergy, energy)));

        server.Clock.Now = TestServer.UsualStart;
        await server.Restart();
        await player.Refused(QvErrorCode.ECS_STORE_OVER_PACKAGE_PURCHASE_COUNT, StoreApi.Purchase, Shopping.Order(DailyGift));
        server.Clock.Advance(TimeSpan.FromDays(1));

        await player.Send(StoreApi.Purchase, Shopping.Order(DailyGift));
        Assert.True(player.Look(inside => inside.Energies.Count(Currencies.CampaignEnergy) >= inside.Energies.Capacity(Currencies.CampaignEnergy)));
        using HttpResponseMessage any = await server.Http.GetAsync(server.Server.Address);
        Assert.Equal(TestServer.UsualStart.AddYears(9).AddDays(1), any.Headers.Date);
    }
}
