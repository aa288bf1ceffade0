namespace Game.Data;

/// <summary>Which red marks are lit.</summary>
public sealed partial class BadgeDataManager
{
}
