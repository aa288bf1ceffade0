namespace Game.Data;

/// <summary>When the server closes.</summary>
public sealed partial class MaintenanceDataManager
{
}
