using System.Numerics;
using System.Security.Cryptography;
using Game.Platform.StandIn;
using Game.Shell;
using QvApiModels.Store;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Storage;

namespace Game.Tests.Platform;

public sealed class PurchaseTests : PlatformRig
{
    private const string Product = "package_1030";

    private readonly List<(int Result, string Receipt, string PayId)> _answers = [];

    [Fact]
    public async Task What_was_paid_for_stays_open_until_it_is_delivered()
    {
        await Open();
        Buy();
        Assert.Contains(Platform.GetSkuList(), static id => id == Product);
        Tap(PriceOf(Product));
        var (result, receipt, payId) = Assert.Single(_answers);
        Assert.Equal(1, result);

        using var key = ECDsa.Create();
        key.ImportFromPem(await File.ReadAllTextAsync(StoreSeal.PublicKeyFile));
        Assert.Equal((payId, Product), (StoreReceipt.Read(receipt, key)!.PayId, StoreReceipt.Read(receipt, key)!.ProductId));
        Assert.Equal([(Product, receipt, payId)], ListOpen());
        Platform.FinishPurchase(receipt, payId);
        Pass();
        Assert.Empty(ListOpen());
        Assert.DoesNotContain(receipt, Written);
    }

    [Fact]
    public async Task What_was_paid_for_can_be_delivered_when_the_file_of_the_store_is_damaged()
    {
        await Open();
        string? name = StoreSeal.Name;
        await File.WriteAllTextAsync(PlayerFiles.PathOf("store.key"), "-----BEGIN PRIV");

        // As the next start does.
        PlayerFiles.Take();
        Assert.Equal((name, FileRescue.Restored), (StoreSeal.Name, PlayerFiles.Rescue));
    }

    [Fact]
    public async Task A_second_purchase_is_refused_and_a_cancelled_one_tells_the_player_nothing()
    {
        await Open();
        Buy();
        Buy();
        Assert.Single(_answers);
        Tap("Sys_Msg_Common_Cancel");
        Assert.Equal([(0, "", ""), (0, "", "")], _answers);
        Assert.Empty(Host.Shown);
        Assert.True(TouchDispatcher.ForeignWindow == null);
        Platform.Purchase("no such thing", (_, _, _) => { });
        Pass();
        Assert.Single(Host.Shown);
    }

    [Theory]
    [InlineData("Accounts")]
    [InlineData("Advert")]
    [InlineData("Buy")]
    [InlineData("Page")]
    public void Beside_an_open_window_nothing_of_the_game_can_be_touched(string window)
    {
        var below = new GameObject("Below").Add<Image>();
        below.Transform.Size = new Vector2(5000);
        below.CatchesTouches = true;
        PlatformSheet.Open($"Platform/{window}", static _ => { }, static _ => { });
        Pass();
        Assert.Same(TouchDispatcher.ForeignWindow, HitTest.Top(new Vector2(-350, -630))!.Parent);
    }

    private async Task Open()
    {
        await GameService.Instance.MetaTableManager.LoadAsyncForOnlyInGame();
        Host.ProductIds = [Product, "", Product];
        Platform.InitializeIAPProduct();
        Platform.GetAllPriceLocalization(null);
        Pass();
        Assert.True(Platform.EnableIAP());
    }

    private void Buy()
    {
        Platform.Purchase(Product, (result, receipt, payId) => _answers.Add((result, receipt, payId)));
        Pass();
    }

    private string PriceOf(string product)
    {
        string price = "";
        _ = Platform.GetPrice(product, answer => price = answer);
        return price;
    }

    private List<(string, string, string)> ListOpen()
    {
        var open = new List<(string, string, string)>();
        Platform.RetryUnfinishedPurchase((product, receipt, payId, _, _) => open.Add((product, receipt, payId)));
        Pass();
        return open;
    }
}
