namespace Game.Data;

/// <summary>The league of this season.</summary>
public sealed partial class LeagueDataManager
{
}
