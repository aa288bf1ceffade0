namespace Game.Data;

/// <summary>The shops of the town.</summary>
public sealed partial class ShopDataManager
{
}
