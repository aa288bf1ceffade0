namespace Game.Data;

/// <summary>An event that the player's device has seen, and whether the player has.</summary>
public sealed class SaveNewEventData
{
    public int MetaId { get; set; }

    public bool IsNew { get; set; }
}
