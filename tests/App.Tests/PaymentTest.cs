using System.Security.Cryptography;
using Game.Platform.StandIn;
using QvApiModels.Store;
using QvEngine.Storage;
using QvSdk;
using Client = QvSdk.QvClient;

namespace App.Tests;

/// <summary>The program's server trusts the store that keeps its key in the same folder, and no other.</summary>
public sealed class PaymentTest : IDisposable
{
    private const int Package = 1001;
    private const string Product = "package_1001";
    private readonly RunningProgram _program = new();

    [Fact]
    public async Task Only_what_the_players_own_store_has_sold_is_delivered()
    {
        await _program.Start();
        Client client = await _program.SignIn("buyer");
        Assert.True((await client.Store.PurchaseValidateV2Async(Package, StoreType.Android, Product, null)).Validate);
        using var store = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        await Assert.ThrowsAsync<QvApiException>(() => Report(client, store));

        PlayerFiles.Use(_program.DataFolder);
        await File.WriteAllTextAsync(StoreSeal.PublicKeyFile, store.ExportSubjectPublicKeyInfoPem());
        Assert.NotEmpty((await Report(client, store)).Acquires!);
    }

    public void Dispose()
    {
        PlayerFiles.Use(null);
        _program.Dispose();
    }

    private static Task<CashPackagePurchaseResponse> Report(Client client, ECDsa store) =>
        client.Store.PurchaseCashTypeAsync(Package, Product, Guid.NewGuid().ToString(), StoreType.Android, "1", "1", "1", new StoreReceipt("1", Product, 0).Sign(store), "", "");
}
