namespace Game.Data;

/// <summary>The parade of this season.</summary>
public sealed partial class AdventDataManager
{
}
