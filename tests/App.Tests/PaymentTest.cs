using System.Security.Cryptography;
using QvApiModels.Store;
using QvSdk;
using Client = QvSdk.QvClient;

namespace App.Tests;

/// <summary>The program's server trusts the stores whose keys lie in the same folder, and no other.</summary>
public sealed class PaymentTest : IDisposable
{
    private const int Package = 1001;
    private const string Product = "package_1001";
    private readonly RunningProgram _program = new();

    [Fact]
    public async Task Only_what_a_known_store_has_sold_is_delivered()
    {
        await _program.Start();
        Client client = await _program.SignIn("buyer");
        Assert.True((await client.Store.PurchaseValidateV2Async(Package, StoreType.Android, Product, null)).Validate);
        using var store = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        await Assert.ThrowsAsync<QvApiException>(() => Report(client, store));

        // A friend has their own store, whose key they have sent. Another one's has come broken.
        await File.WriteAllTextAsync(Path.Combine(_program.DataFolder, "store-a.pub"), "no key");
        await File.WriteAllTextAsync(Path.Combine(_program.DataFolder, "store-friend.pub"), store.ExportSubjectPublicKeyInfoPem());
        Assert.NotEmpty((await Report(client, store)).Acquires!);
    }

    public void Dispose() => _program.Dispose();

    private static Task<CashPackagePurchaseResponse> Report(Client client, ECDsa store) =>
        client.Store.PurchaseCashTypeAsync(Package, Product, Guid.NewGuid().ToString(), StoreType.Android, "1", "1", "1", new StoreReceipt("1", Product, 0).Sign(store), "", "");
}
