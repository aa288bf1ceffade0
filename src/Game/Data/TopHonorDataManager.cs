namespace Game.Data;

/// <summary>The league of the highest.</summary>
public sealed partial class TopHonorDataManager
{
}
