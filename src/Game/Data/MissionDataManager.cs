namespace Game.Data;

/// <summary>Missions and the season pass.</summary>
public sealed partial class MissionDataManager
{
}
