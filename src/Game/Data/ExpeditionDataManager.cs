namespace Game.Data;

/// <summary>The balloons under way.</summary>
public sealed partial class ExpeditionDataManager
{
}
