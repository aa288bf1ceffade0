namespace Game.Data;

/// <summary>Whether a list of an answer says what was gained or what was spent.</summary>
public enum InventoryUpdateType
{
    Acquires,
    Consume,
}
