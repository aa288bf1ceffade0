namespace QvMetaTable.Custom;

/// <summary>The store that sells packages for money.</summary>
public interface IPackageStore
{
    /// <summary>Whether this is the store that shows our own prices, in won.</summary>
    bool IsOneStore { get; }

    /// <summary>Whether products go by the ids in the column Huawei.</summary>
    bool IsHuawei { get; }

    /// <summary>The products whose prices the store knows.</summary>
    List<string> GetSkuList();

    /// <summary>The price of a product as the store writes it, empty when it knows none.</summary>
    Task<string> GetPrice(string productId);
}
