namespace Game.Data;

/// <summary>Packages for money.</summary>
public sealed partial class PackageshopDataManager
{
}
