namespace Game.Data;

/// <summary>Mail.</summary>
public sealed partial class InboxDataManager
{
}
