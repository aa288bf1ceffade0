namespace Game.Ui.Rows.Packages;

/// <summary>The content that buys what its rows offer.</summary>
public interface IPackageSeller
{
    void PurchaseOneStoreIap(string storeProductId);
}
